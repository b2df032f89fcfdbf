import type { ChallengeScope } from '@/records/teamChallenge';
import {
  type ChallengeForm,
  challengeOf,
  emptyForm,
  isComplete,
  withGoal,
  withScope,
} from './form';

const question = (id: number) => ({ idquizz_question: id }) as ChallengeForm['questions'][number];

const chosen: ChallengeForm = {
  ...emptyForm,
  ...{ goal: 1, categories: [4], brands: [8], day: 9, name: 'Sound', members: [7] },
  questions: [question(1), question(2), question(3)],
  nbQuestions: 2,
};

it.each<[ChallengeScope, 'categories' | 'brands', number, categories: number[], brands: number[]]>([
  ['brands', 'brands', 5, [], [8, 5]],
  ['categories', 'categories', 5, [4, 5], []],
  ['trainings', 'brands', 5, [4], [8, 5]],
  ['quiz', 'categories', 4, [], [8]],
])('about %s: changed %s reset lessons and questions', (scope, kind, id, categories, brands) => {
  // Lessons and questions belonged to the old selection.
  const expected = { ...chosen, categories, brands, lessons: [], questions: [] };
  expect(withScope(chosen, kind, id, scope)).toEqual(expected);
});

it('another goal resets everything but duration and participants', () => {
  expect(withGoal(chosen, 2)).toEqual({ ...emptyForm, goal: 2, day: 9, members: [7] });
});

it.each([
  ['Sound', 'Who knows most?', true],
  ['   ', 'Who knows most?', false],
  ['Sound', '  ', false],
])('the title "%s" with the description "%s" is complete: %s', (name, description, isEnough) => {
  const image = { idachievement_image: 3, picture: '' };
  expect(isComplete(3, { ...chosen, image, name, description }, 'quiz')).toBe(isEnough);
});

it('requires a picture only if there are any', () => {
  const form = { ...chosen, name: 'Sound', description: 'Who knows most?' };
  expect([true, false].map((hasImages) => isComplete(3, form, 'quiz', hasImages))).toEqual([
    false,
    true,
  ]);
});

it('sends as many questions as were wanted', () => {
  expect(challengeOf(chosen, 1).idquizz_question).toEqual([1, 2]);
});
