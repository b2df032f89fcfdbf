import { memberName } from '@/components/Members/memberName';
import { BATTLE_STATUS } from '@/constants/enums';
import type { Battle } from '@/records/battle';
import type { User } from '@/records/member';
import type { PlayerResult } from './BattleUserResultCard';

/** The member first, then the others from the best on. */
export function playersOf(battle: Battle, me: User): PlayerResult[] {
  const own: PlayerResult = {
    id: me.id,
    name: me.firstname || me.username,
    avatar: me.avatar,
    score: battle.score || 0,
    seconds: battle.duration || 0,
    isWinner: battle.status === BATTLE_STATUS.WIN,
    hasPlayed: true,
  };
  const others = battle.podium.members.flatMap(({ id, score, duration, status }) => {
    const opponent = battle.opponents.find((one) => one.id === id);
    if (id === me.id) return [];
    return {
      id,
      name: (opponent?.firstname || opponent?.username) ?? '',
      avatar: opponent?.avatar,
      score,
      seconds: duration,
      isWinner: status === BATTLE_STATUS.WIN,
      hasPlayed: status !== BATTLE_STATUS.TODO,
    };
  });
  return [own, ...others];
}

/**
 * The opponent to name in the result: the one who beat the member, otherwise the first one with the
 * number of others.
 */
export function rivalOf({ type, status, opponents, podium, pos_opponent: shop }: Battle) {
  if (type === 'pos' && shop) return { name: shop.pos, others: 0 };
  const best = podium.members.find((player) => player.status === BATTLE_STATUS.WIN);
  const winner = status === BATTLE_STATUS.LOST && opponents.find(({ id }) => id === best?.id);
  if (winner) return { name: memberName(winner), others: 0 };
  const [first] = opponents;
  return { name: first ? memberName(first) : '', others: Math.max(0, opponents.length - 1) };
}
