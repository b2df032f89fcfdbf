import { rankingBoard } from './ranking';

const row = { idmember: 1, rank: 4, xp: 900 };

const board = (rankings: object[], more: object = {}) =>
  rankingBoard({ response: { rankings, ...more } } as never);

it.each([
  ['those of the ranking', { rank_xp: 30 }, {}, 30],
  ['none of them', { rank_xp: 0 }, {}, 0],
  ['all there are, where the server names no others', {}, {}, 900],
  ['none at all, where the ranking is filtered', {}, { filters: { month: 1 } }, null],
  ['none at all, where the server names none', { xp: undefined }, {}, null],
])('shows the points of a member: %s', (_case, points, more, rank_xp) => {
  expect(board([{ ...row, ...points }], more).items[0]).toMatchObject({ ranking: 4, rank_xp });
});

it('counts the colleagues brought, also those of who asks', () => {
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
])("gives the own row the points of the %s, not the other's", (_whose, current, rank_xp) => {
  expect(board([], { current, ranking_xp: 30 }).current).toMatchObject({ rank_xp });
});
