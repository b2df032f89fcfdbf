import type { RawBattle } from '../../src/records/battle.ts';
import { hasPlayed, podium, stakesOf, statusFor } from '../world/battles.ts';
import { dateText } from '../world/dates.ts';
import { memberById } from '../world/lookups.ts';
import type { Standings } from '../world/standings.ts';
import type { Battle, Company, Member } from '../world/types.ts';
import { rankedMember } from './member.ts';
import { rawPos } from './pos.ts';

/** The shops of a battle between shops, the opposing one first. */
function shopsOf(company: Company, battle: Battle, viewer: Member, table: Standings) {
  if (battle.type === 'member') return [];
  const own = battle.players.find(({ idmember }) => idmember === viewer.idmember)?.shop;
  const ids = new Set(battle.players.map(({ shop }) => shop));
  return company.shops
    .filter(({ idstore_pos }) => ids.has(idstore_pos))
    .sort((one) => (one.idstore_pos === own ? 1 : -1))
    .map((shop) => rawPos(company, shop, table));
}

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
  const { victory, coins } = stakesOf(battle);
  const poss = shopsOf(company, battle, viewer, table);
  return {
    idbattle: battle.idbattle,
    idmember: battle.players[0]?.idmember ?? viewer.idmember,
    create: dateText(battle.created),
    expired: dateText(battle.expires),
    pos: poss[0]?.pos ?? '',
    type: battle.type,
    status: statusFor(battle, viewer.idmember, now),
    score: own?.score ?? 0,
    duration: own?.seconds ?? 0,
    questions: battle.questions,
    xp: victory,
    coins,
    members: members.map((member) => rankedMember(company, member, viewer, table)),
    poss,
    podium_members: podium(battle, now).map((player, index) => {
      const shown = hasPlayed(player, now);
      return {
        idmember: player.idmember,
        rank: index + 1,
        score: shown ? player.score : 0,
        duration: shown ? player.seconds : 0,
        status: statusFor(battle, player.idmember, now),
      };
    }),
    podium_pos: [],
  };
}
