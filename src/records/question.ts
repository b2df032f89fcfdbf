import type { Answer } from '@/records/answer';
import { type Loose, list, record, textOf } from '@/records/values';
import { isRecord, toId } from '@/services/wire';

export type QuestionType = 'MULTIPLE_CHOICE' | 'CAROUSEL' | 'CONNECT' | 'BINARY' | 'FILL' | 'CHAT';

export type RawAnswer = { idanswer: number; answer: string; picture: string | null };

/**
 * The right answers: ids; for CONNECT pairs of a left and a right id; for FILL the id for each
 * blank ("#1", "#2" in the question's text).
 */
export type RawCorrection = number[] | [number, number][] | Record<string, number>;

/**
 * A member's answer, as sent to the server: the ids chosen; for CONNECT the pairs in the order of
 * the taps, the last one perhaps incomplete; for FILL the id in each blank, or null.
 */
export type Given = readonly (number | null | readonly number[])[];

export type RawQuestion = {
  idquestion: number;
  type: QuestionType;
  question: string;
  picture: string | null;
  /** The product's name, in battles. */
  title?: string;
  /** Names shown in the quizzes of team challenges. */
  metadata?: { lesson: string; brand: string };
  answers: RawAnswer[];
  correction: { answers: RawCorrection };
};

/** The question of the day; an empty list stands for none. */
export type RawDailyQuestion = {
  xp_earned: number;
  question: (RawQuestion & { lesson: { idlesson: number; title: string } }) | [];
};

export type DailyQuestionAnswer = Partial<Answer<RawDailyQuestion>>;

/** The question of the day with the points that it brings. */
export type DailyQuestion = RawDailyQuestion & {
  question: Exclude<RawDailyQuestion['question'], []>;
};

export const hasQuestion = (today: RawDailyQuestion | null | undefined): today is DailyQuestion =>
  Boolean(today?.question) && !Array.isArray(today?.question);

export type QuizAnswerChoice = {
  id: number;
  content: string;
  picture: string | null;
  isCorrect: boolean;
};

type Correction = {
  /** The right answers as sent, but for FILL always the ids by blank. */
  fills: RawCorrection;
  /** The right ids; for CONNECT the pairs. */
  answers: (number | [number, number])[];
};

export type Question = {
  id: number;
  type: QuestionType;
  question: string;
  picture: string | null;
  metadata?: RawQuestion['metadata'];
  correction: Correction;
  answers: QuizAnswerChoice[];
};

/** Converts ids to numbers. `decodeTexts` does so only in fields whose name begins with "id". */
function idsIn(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(idsIn);
  if (!isRecord(value)) return toId(value);
  return Object.fromEntries(Object.entries(value).map(([blank, id]) => [blank, idsIn(id)]));
}

/** Turns a list of ids, perhaps sent as a record from 0, into a record by blank, from 1. */
const byBlank = (sent: unknown) =>
  '0' in Object(sent)
    ? Object.fromEntries(Object.values(Object(sent)).map((id, at) => [at + 1, id]))
    : sent;

export function questionGenerator(raw: Loose<RawQuestion>): Question {
  const question = record(raw);
  const sent = idsIn(question.correction?.answers || []);
  const fills = (question.type === 'FILL' ? byBlank(sent) : sent) as RawCorrection;
  // A pair may come as a record, too.
  const correct: Correction['answers'] = list(Object.values(fills)).map((right) =>
    isRecord(right) ? (Object.values(right) as [number, number]) : right,
  );
  return {
    id: question.idquestion,
    type: question.type,
    question: textOf(question.question),
    picture: question.picture,
    metadata: question.metadata ?? undefined,
    correction: { fills, answers: correct },
    answers: list(question.answers).map(({ idanswer, answer, picture }) => ({
      id: idanswer,
      content: textOf(answer),
      picture,
      isCorrect: correct.includes(idanswer),
    })),
  };
}
