import type { AnswerMark } from '@/utils/quizColorGenerator';
import type { Asked } from '../useQuestions';

/** What each kind of question is drawn from. */
export type KindProps = Asked & {
  /** How an answer stands, as far as the member may know it. */
  markOf: (id: number) => AnswerMark;
  /** The answer that a member who was wrong has to see; it comes into sight by itself. */
  toSee?: number | undefined;
};
