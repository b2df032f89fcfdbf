import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNewLine } from '@/utils/text';
import { useAnswerColors } from '../useAnswerColors';
import { BinaryAnswer, CORNER, QuestionCard } from './BinaryParts';
import { Dragged, type Point } from './Dragged';
import type { KindProps } from './kind';

/** An older design, which no screen uses: an answer is dragged onto the question. */
export function LearningNewBinaryQuestion(props: KindProps) {
  const { question, columns, given, markOf, isFinal, tap } = props;
  const colorsOf = useAnswerColors();
  const zone = useRef<ComponentRef<typeof View>>(null);
  const answers = columns.flat();
  const dropped = answers.find(({ id }) => given.includes(id));

  function drop(id: number, { x, y }: Point) {
    zone.current?.measureInWindow((left, top, width, height) => {
      if (x > left && x < left + width && y > top && y < top + height) tap(id);
    });
  }

  const box = (answer: (typeof answers)[number] | undefined) => {
    if (!answer || answer === dropped) return null;
    const tile = <BinaryAnswer answer={answer} mark="open" isFinal />;
    return isFinal ? tile : <Dragged onDrop={(point) => drop(answer.id, point)}>{tile}</Dragged>;
  };

  const { backgroundColor } = colorsOf(dropped ? markOf(dropped.id) : 'open');
  return (
    <View role="radiogroup" aria-label={formatNewLine(question.question)} style={styles.column}>
      {box(answers[0])}
      <View ref={zone} style={[styles.zone, { backgroundColor }]}>
        <QuestionCard text={question.question} />
        {dropped && <BinaryAnswer answer={dropped} mark={markOf(dropped.id)} isFinal />}
      </View>
      {box(answers[1])}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 14 },
  zone: { borderRadius: CORNER, paddingTop: 10 },
});
