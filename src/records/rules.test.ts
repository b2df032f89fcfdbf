import { isDisplayable, type Rule } from '@/records/rules';

test.each<[status: string, rules: Rule[] | null, shown: boolean]>([
  ['on', [], true],
  ['in_progress', [], false],
  ['in_progress', ['PRODUCTS_IN_PROGRESS'], false],
  ['in_progress', ['LESSONS_IN_PROGRESS'], true],
  ['in_progress', null, true],
])('a lesson with status "%s" and the rules %j is visible: %s', (status, rules, shown) => {
  expect(isDisplayable(status, rules, 'LESSONS_IN_PROGRESS')).toBe(shown);
});
