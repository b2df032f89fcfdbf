import type { MedalCode } from '@/records/medal';
import type { QuizAnswer } from '@/records/quiz';

/** An unfinished quiz. This device has the only copy. */
export interface SavedQuiz {
  id: number;
  /** Answers by question id. */
  answers: Record<string, unknown>;
  durations: Record<string, number>;
  /** Index of the question to continue with. */
  step: number;
  /** The questions, to continue offline. Older releases didn't save them. */
  page?: QuizAnswer['response'];
  /** Set once the quiz has been sent, in case the answer is lost: the member's medal before it. */
  medalBefore?: MedalCode;
}

export interface ProductsData {
  /** Number of changes to the member's own reviews. A new one reloads the lists of reviews. */
  published: number;
  savedQuizz: SavedQuiz[];
  /** Lessons whose video was watched on this device. */
  videos: number[];
}
