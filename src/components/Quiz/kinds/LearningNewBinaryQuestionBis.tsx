import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenVisible } from '@/components/common/whenVisible';
import { AnimatedView } from '@/platform/keyframes';
import { formatNewLine } from '@/utils/text';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { AnimateOnce, moveOf } from '../AnimateOnce';
import { useAnswerColors } from '../useAnswerColors';
import { BinaryAnswer, CORNER, QuestionCard } from './BinaryParts';
import type { KindProps } from './kind';

/**
 * The question on a card between two answers. The chosen answer and the card above it form one
 * block: if the upper answer is chosen, it changes places with the card.
 */
export function LearningNewBinaryQuestionBis(props: KindProps) {
  const { question, columns, given, markOf, isFinal, tap } = props;
  const colorsOf = useAnswerColors();
  const isStill = useReducedMotion();
  const [heights, setHeights] = useState({ above: 0, card: 0 });
  const [above, below] = columns.flat();
  const chosen = [above, below].find((answer) => answer && given.includes(answer.id));
  const mark = chosen && markOf(chosen.id);
  const isUp = chosen !== undefined && chosen === above;

  const gliding = (distance: number) => [
    { transform: [{ translateY: isUp ? distance : 0 }] },
    !isStill && GLIDE,
  ];
  const measured = (part: keyof typeof heights) =>
    whenVisible(({ height }) => setHeights((held) => ({ ...held, [part]: height })));
  const tile = (answer: typeof above) =>
    answer && (
      <BinaryAnswer
        answer={answer}
        mark={markOf(answer.id)}
        isFinal={isFinal}
        onPress={() => tap(answer.id)}
      />
    );

  return (
    <View role="radiogroup" aria-label={formatNewLine(question.question)} style={styles.column}>
      <AnimatedView
        onLayout={measured('above')}
        style={[styles.front, gliding(heights.card + GAP)]}
      >
        {tile(above)}
      </AnimatedView>
      <AnimatedView onLayout={measured('card')} style={gliding(-heights.above - GAP)}>
        <AnimateOnce move={moveOf(mark)}>
          {mark && (
            <View style={[styles.zone, { backgroundColor: colorsOf(mark).backgroundColor }]} />
          )}
          <QuestionCard text={question.question} />
        </AnimateOnce>
      </AnimatedView>
      <View style={styles.front}>{tile(below)}</View>
    </View>
  );
}

const GAP = 14;

const GLIDE = { transitionDuration: '250ms', transitionProperty: 'transform' } as const;

const styles = StyleSheet.create({
  column: { gap: GAP },
  // In front of the coloured zone, which ends behind the answer.
  front: { zIndex: 1 },
  zone: {
    borderRadius: CORNER,
    bottom: -GAP - 2 * CORNER,
    left: 0,
    position: 'absolute',
    right: 0,
    top: -GAP / 2,
  },
});
