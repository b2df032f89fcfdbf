import type { RawBattle } from '../../src/records/battle.ts';
import { podium, statusFor } from '../world/battles.ts';
import { dateText } from '../world/dates.ts';
import { memberById } from '../world/lookups.ts';
import type { Standings } from '../world/standings.ts';
import type { Battle, Company, Member } from '../world/types.ts';
import { rankedMember } from './member.ts';

export function rawBattle(
  company: Company,
  battle: Battle,
  viewer: Member,
  table: Standings,
): RawBattle {
  const now = Date.now();
  const own = battle.players.find((player) => player.idmember === viewer.idmember);
  const rivals = battle.players.filter((player) => player !== own);
  const members = rivals.flatMap(({ idmember }) => memberById(company, idmember) ?? []);
  return {
    idbattle: battle.idbattle,
    idmember: battle.players[0]?.idmember ?? viewer.idmember,
    create: dateText(battle.created),
    expired: dateText(battle.expires),
    pos: '',
    type: 'member',
    status: statusFor(battle, viewer.idmember, now),
    score: own?.score ?? 0,
    duration: own?.seconds ?? 0,
    questions: battle.questions,
    xp: battle.xp,
    coins: battle.coins,
    members: members.map((member) => rankedMember(company, member, viewer, table)),
    poss: [],
    podium_members: podium(battle).map(({ idmember, score, seconds }, index) => ({
      idmember,
      rank: index + 1,
      score: score ?? 0,
      duration: seconds,
      status: statusFor(battle, idmember, now),
    })),
    podium_pos: [],
  };
}
