import type { Given, Question } from '@/records/question';
import { toggled } from '@/utils/toggled';

/** Numbers of a sentence's blanks, in its order. "#1" is a blank if an answer belongs there. */
export function blanksOf({ type, question, correction }: Question): number[] {
  if (type !== 'FILL') return [];
  const found = [...(question ?? '').matchAll(/#(\d+)/g)].map(([, digits]) => Number(digits));
  return found.filter((blank) => blank in correction.fills);
}

/** An answer before the first tap. */
export function emptyAnswer(question: Question): Given {
  return Array.from({ length: Math.max(0, ...blanksOf(question)) }, () => null);
}

export const isChosen = (given: Given, id: number) => given.flat().includes(id);

/** CONNECT: every second tap completes a pair, for good. */
function addToPair(given: Given, id: number): Given {
  const last = given.at(-1);
  if (isChosen(given, id)) return given;
  return Array.isArray(last) && last.length === 1
    ? [...given.slice(0, -1), [...last, id]]
    : [...given, [id]];
}

/** FILL: fills the first free blank, or empties the word's own. */
function fillBlank(question: Question, given: Given, id: number): Given {
  const position = given.includes(id)
    ? given.indexOf(id)
    : (blanksOf(question).find((blank) => given[blank - 1] === null) ?? 0) - 1;
  return given.map((held, index) => (index !== position ? held : held === id ? null : id));
}

/** The answer after a tap on one of the possible ones. */
export function answerAfterTap(question: Question, given: Given, id: number): Given {
  if (question.type === 'BINARY') return [id];
  if (question.type === 'CONNECT') return addToPair(given, id);
  if (question.type === 'FILL') return fillBlank(question, given, id);
  return toggled(given, id);
}

/**
 * Whether the answer is complete: all blanks filled, all items paired, or something chosen. Also
 * true if no choices are left, so that a faulty question never blocks the member.
 */
export function isComplete(question: Question, given: Given): boolean {
  const { type, answers, correction } = question;
  const offered = type === 'CONNECT' ? correction.answers.flat() : answers.map(({ id }) => id);
  const left = answers.filter(({ id }) => offered.includes(id) && !isChosen(given, id));
  if (left.length === 0) return true;
  if (type === 'CONNECT') return false;
  if (type === 'FILL') return blanksOf(question).every((blank) => given[blank - 1]);
  return given.length > 0;
}
