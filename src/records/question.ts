import type { Answer } from '@/records/answer';

export type QuestionType = 'MULTIPLE_CHOICE' | 'CAROUSEL' | 'CONNECT' | 'BINARY' | 'FILL' | 'CHAT';

export type RawAnswer = { idanswer: number; answer: string; picture: string | null };

/**
 * The right answers: ids, for CONNECT pairs of a left and a right id, for FILL the id that belongs
 * into each blank ("#1", "#2" in the question's text).
 */
export type RawCorrection = number[] | [number, number][] | Record<string, number>;

export type RawQuestion = {
  idquestion: number;
  type: QuestionType;
  question: string;
  picture: string | null;
  /** The names that the quizzes of team challenges show. */
  metadata?: { lesson: string; brand: string };
  answers: RawAnswer[];
  correction: { answers: RawCorrection };
};

/** The question of the day; an empty list stands for none. */
export type RawDailyQuestion = {
  idquestion: number;
  xp_earned: number;
  question: RawQuestion | [];
};

export type DailyQuestionAnswer = Answer<RawDailyQuestion>;
