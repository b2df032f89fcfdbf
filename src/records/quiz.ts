import type { Answer } from '@/records/answer';
import type { MedalCode } from '@/records/medal';
import { type Question, questionGenerator, type RawQuestion } from '@/records/question';
import { type Loose, list, record } from '@/records/values';

export type RawQuiz = {
  idquizz: number;
  title: string;
  /** The best medal that the member has won in this quiz. */
  medal?: MedalCode;
  questions: RawQuestion[];
};

/** The rewards of a medal, and the lowest score out of 10 that wins it. */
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

/** A lone question has none of a quiz's own fields. */
export type Quiz = { id?: number; title?: string; medal?: MedalCode; questions: Question[] };

/** The question of the day is a question without a quiz: it becomes a quiz of one. */
export function quizGenerator(raw: Loose<Partial<RawQuiz> & Partial<RawQuestion>>): Quiz {
  const quiz = record(raw);
  return {
    id: quiz.idquizz,
    title: quiz.title,
    medal: quiz.medal,
    questions: quiz.questions
      ? list(quiz.questions).map(questionGenerator)
      : [questionGenerator(quiz as Loose<RawQuestion>)],
  };
}
