import { rankingBoard } from './ranking';

const row = { idmember: 1, rank: 4, xp: 900 };

const board = (rankings: object[], more: object = {}) =>
  rankingBoard({ response: { rankings, ...more } } as never);

it.each([
  ["the ranking's own", { rank_xp: 30 }, {}, 30],
  ["the ranking's own, even if 0", { rank_xp: 0 }, {}, 0],
  ['all points, if the ranking sends none', {}, {}, 900],
  ['none, if a filtered ranking sends none', {}, { filters: { month: 1 } }, null],
  ['none, if the server sends none at all', { xp: undefined }, {}, null],
])("a member's points: %s", (_case, points, more, rank_xp) => {
  expect(board([{ ...row, ...points }], more).items[0]).toMatchObject({ ranking: 4, rank_xp });
});

it('counts the colleagues brought, for the signed-in member too', () => {
  const { items, current } = board([{ ...row, rank_count: 0, count: 3 }], {
    current: { idmember: 2 },
    ranking: 1,
    ranking_count: 7,
  });
  expect(items).toMatchObject([{ sponsor: 3 }]);
  expect(current).toMatchObject({ ranking: 1, sponsor: 7 });
});

it.each([
  ['member', { idmember: 2, rank_xp: 5 }, 30],
  ['shop', { idstore_pos: 70, rank_xp: 700 }, 700],
])("the member's own row shows the points of the %s", (_whose, current, rank_xp) => {
  expect(board([], { current, ranking_xp: 30 }).current).toMatchObject({ rank_xp });
});
