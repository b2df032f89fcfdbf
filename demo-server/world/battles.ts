import type { BattleStatus } from '../../src/constants/enums.ts';
import type { RawQuestion } from '../../src/records/question.ts';
import type { RawBattleRewards } from '../../src/records/rewards.ts';
import { drawQuestions } from './quizzes.ts';
import { seededRandom } from './seededRandom.ts';
import type { Battle, Company, Player } from './types.ts';

/** Points for winning, and the cost of losing, by kind of battle. */
export const REWARDS: RawBattleRewards = {
  BATTLE_VICTORY: { xp: 20 },
  BATTLE_DEFEAT: { xp: 5 },
  BATTLE_MEMBERS_VICTORY: { xp: 40 },
  BATTLE_MEMBERS_DEFEAT: { xp: 5 },
  BATTLE_POS_VICTORY: { xp: 60 },
  BATTLE_POS_DEFEAT: { xp: 10 },
};

export type BattleKind = 'versus' | 'multiple' | 'pos';

export function kindOf({ type, players }: Pick<Battle, 'type' | 'players'>): BattleKind {
  if (type === 'pos') return 'pos';
  return players.length > 2 ? 'multiple' : 'versus';
}

const PREFIXES = { versus: 'BATTLE', multiple: 'BATTLE_MEMBERS', pos: 'BATTLE_POS' } as const;

export function stakesOf(battle: Battle) {
  const prefix = PREFIXES[kindOf(battle)];
  return {
    victory: REWARDS[`${prefix}_VICTORY`].xp,
    defeat: REWARDS[`${prefix}_DEFEAT`].xp,
    coins: 2,
  };
}

/** Seeded, so that all players always get the same questions. Battles have no pairs to connect. */
export function questionsOf(company: Company, { idbattle, questions }: Battle): RawQuestion[] {
  const lessons = company.products.flatMap(({ idlesson }) => idlesson ?? []);
  return drawQuestions(company, lessons, 3 * questions, seededRandom(idbattle))
    .filter(({ type }) => type !== 'CONNECT')
    .slice(0, questions);
}

/** A simulated colleague's answers may be dated in the future, and only count from then on. */
export const hasPlayed = ({ answered }: Player, now: number) =>
  answered !== null && answered <= now;

export const isOver = ({ players, expires }: Battle, now: number) =>
  now > expires || players.every((player) => hasPlayed(player, now));

/** The most right answers win; with equal scores, the faster player. */
export function podium({ players }: Battle, now: number): Player[] {
  const score = (player: Player) => (hasPlayed(player, now) ? player.score : -1);
  return players.toSorted((one, other) => score(other) - score(one) || one.seconds - other.seconds);
}

export function statusFor(battle: Battle, idmember: number, now: number): BattleStatus {
  const own = battle.players.find((player) => player.idmember === idmember);
  if (!own || !hasPlayed(own, now)) return now > battle.expires ? 'no_play' : 'waiting';
  if (!isOver(battle, now)) return 'finish';
  const [winner] = podium(battle, now);
  // All players of the winning shop win.
  const isWinner = winner === own || (battle.type === 'pos' && winner?.shop === own.shop);
  return isWinner ? 'won' : 'lost';
}

export const battlesOf = (company: Company, idmember: number) =>
  company.battles.filter((battle) => battle.players.some((player) => player.idmember === idmember));

export const waitingBattles = (company: Company, idmember: number, now: number) =>
  battlesOf(company, idmember).filter((battle) => statusFor(battle, idmember, now) === 'waiting');

/** Numbers of battles won, lost and played. `against`: only those with this member. */
export function battleCounts(company: Company, idmember: number, since = 0, against?: number) {
  const now = Date.now();
  const statuses = battlesOf(company, idmember)
    .filter((battle) => battle.created >= since)
    .filter(({ players }) => !against || players.some((player) => player.idmember === against))
    .map((battle) => statusFor(battle, idmember, now));
  const won = statuses.filter((status) => status === 'won').length;
  const lost = statuses.filter((status) => status === 'lost' || status === 'no_play').length;
  return { won, lost, total: won + lost };
}

/** Makes battles older: pending answers arrive, and old battles expire. */
export function age(battles: Battle[], time: number) {
  for (const battle of battles) {
    battle.created -= time;
    battle.expires -= time;
    for (const player of battle.players) {
      player.begun -= time;
      if (player.answered !== null) player.answered -= time;
    }
  }
}
