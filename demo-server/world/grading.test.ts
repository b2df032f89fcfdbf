/*
 * Checks `isRight` with real questions from `buildQuestion`. Each row names a case, a question,
 * the places of the chosen answers and the expected grade; the test turns places into ids before
 * grading.
 */
import { buildQuestion } from './build/questions.ts';
import { chat, connect, fill, isFalse, type QuestionSeed } from './companies/questions.ts';
import { type Given, isRight } from './grading.ts';

const several = chat('Which?', ['a', 'b'], 'c');
/**
 * Places count through the pairs: a and b are 0 and 1, c and d are 2 and 3.
 */
const pairs = connect('Which belong together?', [
  ['a', 'b'],
  ['c', 'd'],
]);
const blanks = fill('#1 before #2', ['a', 'b'], 'c');

test.each<[string, QuestionSeed, (number | null | number[])[], boolean]>([
  ['all right answers, in any order', several, [1, 0], true],
  ['a right answer too few', several, [0], false],
  ['a wrong answer too many', several, [0, 1, 2], false],
  ['nothing', several, [], false],
  ['the right one of two', isFalse('Is it?'), [0], true],
  [
    'pairs, tapped in any order',
    pairs,
    [
      [3, 2],
      [0, 1],
    ],
    true,
  ],
  [
    'items of two pairs mixed up',
    pairs,
    [
      [0, 3],
      [2, 1],
    ],
    false,
  ],
  ['each blank filled', blanks, [0, 1], true],
  ['the right words in the wrong blanks', blanks, [1, 0], false],
  ['a blank left empty', blanks, [0, null], false],
])('grades %s', (_, seed, places, expected) => {
  const question = buildQuestion(seed, 7);
  // Ids follow the order in which the answers were written, not the order shown.
  const id = (place: number) => 70 + place;
  // Place 0 is a real answer, so only `null` stands for an empty blank. The pairs [3, 2] and [0,
  // 1] become [73, 72] and [70, 71].
  const given: Given = places.map((place) =>
    Array.isArray(place) ? place.map(id) : place === null ? null : id(place),
  );
  expect(isRight(question, given)).toBe(expected);
});
