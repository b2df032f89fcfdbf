import { statisticsGenerator } from '@/records/statisticsCards';
import { periodsGenerator, type RawPeriods } from '@/records/stats';

const counted = (key: string, values?: { count: number }) => `${key}: ${values?.count}`;

function cards(raw: object, isPos = false) {
  const current = periodsGenerator(raw as RawPeriods);
  return statisticsGenerator({ current, t: counted, isPos });
}

test.each([
  [{ battle_win: 3, battle: 8 }, 38],
  [{ battle_win: 1, battle: 3 }, 33],
  [{ battle_win: 0, battle: 3 }, 0],
  [{}, 0],
])('battles %j: %i %% are won', (total, percent) => {
  expect(cards({ total })[2]).toMatchObject({
    value: `${percent} %`,
    description: `profile_stats_victory_percent: ${percent}`,
  });
});

test('the average shows only after a lesson this week', () => {
  const average = (lesson_complete: number, lesson_average: number | null = 7.5) =>
    cards({ week: { lesson_complete, lesson_average } })[3]?.value;
  expect([average(0), average(1)]).toEqual(['-', '7.5 / 10']);
  // Not every lesson has a quiz.
  expect(average(1, null)).toBe('-');
});

test("a shop's lessons are not shown", () => {
  const shown = cards({}, true).filter(({ isHidden }) => !isHidden);
  expect(shown.map(({ id }) => id)).toEqual([1, 2, 3, 6]);
});
