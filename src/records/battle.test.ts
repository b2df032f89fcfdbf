import { battleGenerator, type RawBattle } from '@/records/battle';

test('a battle that expired unplayed is lost, for the member and on the podium', () => {
  const battle = battleGenerator({
    status: 'no_play',
    questions: 5,
    podium_members: [{ idmember: 1, rank: 2, status: 'no_play' }],
  } as RawBattle);
  expect(battle.status).toBe('lost');
  expect(battle.podium.members).toEqual([
    { id: 1, rank: 2, score: 0, duration: 0, questions: 5, status: 'lost' },
  ]);
});

test('without these fields, a battle has ten questions and no rewards', () => {
  const { nbquestions, rewards } = battleGenerator({ status: 'won' } as RawBattle);
  expect([nbquestions, rewards]).toEqual([10, { xp: 0, coins: 0 }]);
});
