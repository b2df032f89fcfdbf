/**
 * A hand-written question. The answers of a CAROUSEL begin with their emoji ("🎧 Headphones"). The
 * right answers of a FILL are in the order of its blanks: #1, #2 and so on.
 */
export type QuestionSeed =
  | {
      type: 'MULTIPLE_CHOICE' | 'CHAT' | 'CAROUSEL' | 'BINARY' | 'FILL';
      question: string;
      right: string[];
      wrong: string[];
    }
  | { type: 'CONNECT'; question: string; pairs: [left: string, right: string][] };

/** Quiz questions by product name. */
export type Questions = Record<string, QuestionSeed[]>;

type Answers = string | string[];

const ask =
  (type: Exclude<QuestionSeed['type'], 'CONNECT'>) =>
  (question: string, right: Answers, wrong: Answers): QuestionSeed => ({
    type,
    question,
    right: [right].flat(),
    wrong: [wrong].flat(),
  });

export const choice = ask('MULTIPLE_CHOICE');
/** A customer says something, and the member chooses the reply. */
export const chat = ask('CHAT');
export const carousel = ask('CAROUSEL');
export const fill = ask('FILL');

const judge = ask('BINARY');
export const isTrue = (statement: string) => judge(statement, 'True', 'False');
export const isFalse = (statement: string) => judge(statement, 'False', 'True');

export const connect = (
  question: string,
  pairs: [left: string, right: string][],
): QuestionSeed => ({
  type: 'CONNECT',
  question,
  pairs,
});
