import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuestionType } from '@/records/question';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { AnimateOnce } from './AnimateOnce';
import { isRight, markOf } from './judge';
import type { KindProps } from './kinds/kind';
import { LearningCarouselQuestions } from './kinds/LearningCarouselQuestions';
import { LearningConnectQuestion } from './kinds/LearningConnectQuestion';
import { LearningFillQuestion } from './kinds/LearningFillQuestion';
import { LearningNewBinaryQuestionBis } from './kinds/LearningNewBinaryQuestionBis';
import { LearningQuizQuestionItems } from './kinds/LearningQuizQuestionItems';
import { LearningQuizQuestionHeader } from './LearningQuizQuestionHeader';
import type { Asked } from './useQuestions';

const kinds: Record<QuestionType, ComponentType<KindProps>> = {
  MULTIPLE_CHOICE: LearningQuizQuestionItems,
  CHAT: LearningQuizQuestionItems,
  CAROUSEL: LearningCarouselQuestions,
  BINARY: LearningNewBinaryQuestionBis,
  FILL: LearningFillQuestion,
  CONNECT: LearningConnectQuestion,
};

type QuestionViewProps = Asked & {
  /** Whether a final answer is corrected; otherwise only the choice is shown. */
  corrects: boolean;
};

/** A question of any kind with its answers; see `useQuestions`. */
export function QuestionView({ corrects, ...asked }: QuestionViewProps) {
  const { question, given, isFinal } = asked;
  const isJudged = corrects && isFinal;
  const mark = (id: number) => markOf(question, given, id, isJudged);
  const first = (wanted: AnswerMark) =>
    asked.columns.flat().find(({ id }) => mark(id) === wanted)?.id;
  // Draw unknown kinds, from a newer server, as multiple choice.
  const Kind = kinds[question.type] ?? LearningQuizQuestionItems;
  return (
    <AnimateOnce key={question.id} move="enter" style={styles.whole}>
      <View style={styles.question}>
        <LearningQuizQuestionHeader
          question={question}
          isRight={isJudged ? isRight(question, given) : undefined}
        />
        <View style={styles.air} />
        <Kind {...asked} markOf={mark} scrollTarget={first('missed') ?? first('wrong')} />
      </View>
    </AnimateOnce>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  question: { flexGrow: 1 },
  // On tall phones the answers come nearer to the thumb.
  air: { flexGrow: 1, maxHeight: 56, minHeight: 14 },
});
