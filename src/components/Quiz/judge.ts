import type { Given, Question } from '@/records/question';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { isChosen } from './given';

const holdsSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((id) => other.includes(id));

/** Whether a chosen answer is correct, in its blank or pair too. */
function isCorrectChoice({ type, correction }: Question, given: Given, id: number): boolean {
  if (type === 'FILL') {
    return (correction.fills as Record<string, number>)[given.indexOf(id) + 1] === id;
  }
  if (type !== 'CONNECT') return correction.answers.includes(id);
  const pair = given.find((entry) => Array.isArray(entry) && entry.includes(id));
  const pairs = correction.answers.filter((entry) => Array.isArray(entry));
  return Array.isArray(pair) && pairs.some((right) => holdsSame(right, pair));
}

/** The mark of one answer. `isJudged`: the choice is final, and the member may see the result. */
export function markOf(
  question: Question,
  given: Given,
  id: number,
  isJudged: boolean,
): AnswerMark {
  if (isChosen(given, id)) {
    if (!isJudged) return 'chosen';
    return isCorrectChoice(question, given, id) ? 'right' : 'wrong';
  }
  // BINARY: the unchosen answer needs no mark.
  if (!isJudged || question.type === 'BINARY') return 'open';
  return question.answers.some((answer) => answer.id === id && answer.isCorrect)
    ? 'missed'
    : 'open';
}

/** Whether the whole answer is right: nothing wrong in it, and nothing missing. */
export function isRight(question: Question, given: Given): boolean {
  const marks = question.answers.map(({ id }) => markOf(question, given, id, true));
  return marks.includes('right') && !marks.includes('wrong') && !marks.includes('missed');
}
