import type { AnswerMark } from '@/utils/quizColorGenerator';
import type { Asked } from '../useQuestions';

/** Props of every kind of question. */
export type KindProps = Asked & {
  /** The mark of an answer, as far as the member may see it. */
  markOf: (id: number) => AnswerMark;
  /** The answer to scroll into view after a wrong choice. */
  scrollTarget?: number | undefined;
};
