import { BATTLE_STATUS } from '@/constants/enums';
import type { Battle } from '@/records/battle';
import { rivalOf } from './players';

const ada = { id: 2, username: 'Ada' };
const ben = { id: 3, username: 'Ben' };
const cleo = { id: 4, username: 'Cleo' };

it.each([
  ['lost to the best of several', BATTLE_STATUS.LOST, [ada, ben], { name: 'Ben', others: 0 }],
  ['won against several', BATTLE_STATUS.WIN, [ada, ben], { name: 'Ada', others: 1 }],
  ['won by an unknown player', BATTLE_STATUS.LOST, [ada, cleo], { name: 'Ada', others: 1 }],
  ['lost to one', BATTLE_STATUS.LOST, [ada], { name: 'Ada', others: 0 }],
])('names the opponent of a battle %s', (_how, status, opponents, rival) => {
  const members = [
    { id: 2, status: BATTLE_STATUS.LOST },
    { id: 3, status: BATTLE_STATUS.WIN },
  ];
  const battle = { type: 'member', status, opponents, podium: { members } };
  expect(rivalOf(battle as unknown as Battle)).toEqual(rival);
});
