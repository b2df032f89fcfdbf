import { isDisplayable, type Rule } from '@/records/rules';

test.each<[status: string, rules: Rule[] | null, shown: boolean]>([
  ['on', [], true],
  ['in_progress', [], false],
  ['in_progress', ['PRODUCTS_IN_PROGRESS'], false],
  ['in_progress', ['LESSONS_IN_PROGRESS'], true],
  ['in_progress', null, true],
])('a lesson that is "%s", under the rules %j', (status, rules, shown) => {
  expect(isDisplayable(status, rules, 'LESSONS_IN_PROGRESS')).toBe(shown);
});
