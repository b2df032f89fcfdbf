import type { MedalCode } from '@/records/medal';
import type { QuizAnswer } from '@/records/quiz';

/** A quiz left half done: this device holds the only copy. */
export interface SavedQuiz {
  id: number;
  /** By question. */
  answers: Record<string, unknown>;
  durations: Record<string, number>;
  /** The question at which it goes on. */
  step: number;
  /** The questions, to go on without a connection. Older releases did not keep them. */
  page?: QuizAnswer['response'];
  /** It was sent, and the answer may have got lost: the medal that the member had before. */
  medalBefore?: MedalCode;
}

export interface ProductsData {
  /** How often the member has sent, changed or deleted a review: lists of them are read anew. */
  published: number;
  savedQuizz: SavedQuiz[];
  /** Lessons whose video was watched on this device. */
  videos: number[];
}
