import { scopeOf } from './teamChallenge';

/** `on`: initials of the switches that are on, of lessons, brands, categories and questions. */
const settings = (on: string) => ({
  filters_lessons: on.includes('l') ? ('on' as const) : ('off' as const),
  filters_brands: on.includes('b') ? ('on' as const) : ('off' as const),
  filters_categories_stores: on.includes('c') ? ('on' as const) : ('off' as const),
  filters_questions: on.includes('q') ? ('on' as const) : ('off' as const),
});

it.each([
  ['lbcq', 'trainings', 'trainings'],
  ['lb q', 'quiz', 'quiz'],
  ['b', 'brands', 'brands'],
  ['c', 'categories', 'categories'],
  ['bc', 'brands', null],
  ['l', null, null],
])('the switches "%s" mean %s; in a new challenge: %s', (on, running, made) => {
  expect([scopeOf(settings(on)), scopeOf(settings(on), true)]).toEqual([running, made]);
});
