import { StyleSheet, View } from 'react-native';
import { formatNewLine } from '@/utils/text';
import { Moved, moveOf } from '../Moved';
import { useAnswerColors } from '../useAnswerColors';
import { BinaryAnswer, CORNER, QuestionCard } from './BinaryParts';
import type { KindProps } from './kind';

/** The question on a card between two answers. The chosen one takes the card in. */
export function LearningNewBinaryQuestionBis(props: KindProps) {
  const { question, columns, given, markOf, isFinal, tap } = props;
  const colorsOf = useAnswerColors();
  const [above, below] = columns.flat();
  const chosen = [above, below].find((answer) => answer && given.includes(answer.id));
  const mark = chosen && markOf(chosen.id);

  const tile = (answer: typeof above) =>
    answer && (
      <BinaryAnswer
        answer={answer}
        mark={markOf(answer.id)}
        isFinal={isFinal}
        onPress={() => tap(answer.id)}
        style={styles.front}
      />
    );

  return (
    <View role="radiogroup" aria-label={formatNewLine(question.question)} style={styles.column}>
      {tile(above)}
      <Moved move={moveOf(mark)}>
        {mark && (
          <View
            style={[
              styles.zone,
              chosen === above ? styles.upwards : styles.downwards,
              { backgroundColor: colorsOf(mark).backgroundColor },
            ]}
          />
        )}
        <QuestionCard text={question.question} />
      </Moved>
      {tile(below)}
    </View>
  );
}

const GAP = 14;

const styles = StyleSheet.create({
  column: { gap: GAP },
  // Over the zone, which begins under the answer.
  front: { zIndex: 1 },
  zone: { borderRadius: CORNER, left: 0, position: 'absolute', right: 0 },
  upwards: { bottom: -GAP / 2, top: -GAP - 2 * CORNER },
  downwards: { bottom: -GAP - 2 * CORNER, top: -GAP / 2 },
});
