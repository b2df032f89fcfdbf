import type { BattleStatus } from '../../src/constants/enums.ts';
import type { Battle, Company, Player } from './types.ts';

/** The most right answers win; with equal scores, the faster player. */
export function podium(battle: Battle): Player[] {
  return battle.players.toSorted(
    (one, other) => (other.score ?? -1) - (one.score ?? -1) || one.seconds - other.seconds,
  );
}

export function statusFor(battle: Battle, idmember: number, now: number): BattleStatus {
  const expired = now > battle.expires;
  const own = battle.players.find((player) => player.idmember === idmember);
  if (!own || own.score === null) return expired ? 'no_play' : 'waiting';
  if (!expired && battle.players.some((player) => player.score === null)) return 'finish';
  return podium(battle)[0] === own ? 'won' : 'lost';
}

export const battlesOf = (company: Company, idmember: number) =>
  company.battles.filter((battle) => battle.players.some((player) => player.idmember === idmember));

export const waitingBattles = (company: Company, idmember: number, now: number) =>
  battlesOf(company, idmember).filter((battle) => statusFor(battle, idmember, now) === 'waiting');

/** Won, lost and played by a member; `against` leaves only those with that other member. */
export function battleCounts(company: Company, idmember: number, since = 0, against?: number) {
  const now = Date.now();
  const statuses = battlesOf(company, idmember)
    .filter((battle) => battle.created >= since)
    .filter(({ players }) => !against || players.some((player) => player.idmember === against))
    .map((battle) => statusFor(battle, idmember, now));
  const won = statuses.filter((status) => status === 'won').length;
  const lost = statuses.filter((status) => status === 'lost').length;
  return { won, lost, total: won + lost };
}
