import type { RawQuestion } from '../../src/records/question.ts';

/** What a member answered: ids, for CONNECT pairs of ids, for FILL one id or nothing a blank. */
export type Given = (number | null | number[])[];

const key = (entry: Given[number]) =>
  Array.isArray(entry) ? entry.toSorted((one, other) => one - other).join('-') : String(entry);

export function isRight({ type, correction }: RawQuestion, given: Given = []): boolean {
  const right = Object.values(correction.answers).map(key);
  const answers = given.map(key);
  // Only the blanks of a sentence have an order.
  if (type === 'FILL') return right.join() === answers.join();
  return right.toSorted().join() === [...new Set(answers)].toSorted().join();
}
