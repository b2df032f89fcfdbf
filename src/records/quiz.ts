import type { Answer } from '@/records/answer';
import type { MedalCode } from '@/records/medal';
import type { RawQuestion } from '@/records/question';

export type RawQuiz = {
  idquizz: number;
  title: string;
  medal: string;
  questions: RawQuestion[];
};

/** What a medal brings, and the least score out of 10 for it. */
export type RawQuizMedal = {
  name: Exclude<MedalCode, 'NONE'>;
  xp: number;
  coins: number;
  score: number;
};

/** `attempt` counts the member's earlier tries. */
export type QuizAnswer = Answer<{ attempt: number; quizz: RawQuiz; medals: RawQuizMedal[] }>;

/** An event is sent only for a new or better medal. */
export type QuizResultAnswer = Answer<{
  score: number;
  questions_correct_count: number;
  questions_count: number;
}> & {
  events: { code: 'LESSON_MEDAL'; event_params: { medal: RawQuizMedal['name'] } }[];
};
