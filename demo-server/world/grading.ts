import type { RawQuestion } from '../../src/records/question.ts';

/** A member's answers: ids; for CONNECT, pairs of ids; for FILL, one id per blank, or null. */
export type Given = (number | null | number[])[];

const key = (entry: Given[number]) =>
  Array.isArray(entry) ? entry.toSorted((one, other) => one - other).join('-') : String(entry);

export function isRight({ type, correction }: RawQuestion, given: Given = []): boolean {
  const right = Object.values(correction.answers).map(key);
  const answers = given.map(key);
  // The order only matters for the blanks of a sentence.
  if (type === 'FILL') return right.join() === answers.join();
  return right.toSorted().join() === [...new Set(answers)].toSorted().join();
}
