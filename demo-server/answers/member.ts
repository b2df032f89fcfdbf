import type { RawMember } from '../../src/records/member.ts';
import type { RawRankedMember } from '../../src/records/opponent.ts';
import { battleCounts } from '../world/battles.ts';
import { DAY, dateText } from '../world/dates.ts';
import { coinsOf, levelsAround, xpOf } from '../world/progress.ts';
import { type Standings, shopRank, standings } from '../world/standings.ts';
import type { Company, Member } from '../world/types.ts';

const RETRACT_DAYS = 7;
const DELETE_DAYS = 30;

export function deletionDates({ deletionAsked }: Member) {
  const after = (days: number) =>
    deletionAsked === null ? null : dateText(deletionAsked + days * DAY);
  return {
    request_delete: after(0),
    request_delete_expired: after(RETRACT_DAYS),
    member_delete: after(DELETE_DAYS),
  };
}

export function rawMember(company: Company, member: Member, table?: Standings): RawMember {
  const { idmember, idstore_pos, idjob_store } = member;
  const shop = company.shops.find((entry) => entry.idstore_pos === idstore_pos);
  const xp = xpOf(member);
  const rank = table?.members.findIndex((entry) => entry.member === member);
  return {
    idmember,
    idmember_level: levelsAround(company, xp).level.idmember_level,
    idstore: company.store.idstore,
    idstore_pos,
    idjob_store,
    firstname: member.firstname,
    lastname: member.lastname,
    username: member.username,
    email: member.email,
    pos: shop?.pos ?? '',
    city: shop?.city ?? '',
    picture: member.picture,
    type: member.type,
    newsletters: member.newsletters,
    sponsor_code: member.sponsor_code,
    create_type: member.create_type,
    registration_num: member.registration_num,
    xp,
    rank_xp: rank === undefined ? null : rank + 1,
    coins: coinsOf(member),
    others_store_pos: company.shops
      .filter((entry) => member.others.includes(entry.idstore_pos))
      .map((entry) => ({ idstore_pos: entry.idstore_pos, pos: entry.pos })),
    ...deletionDates(member),
  };
}

/** `viewer` is the member who asks: some counts are about the two of them. */
export function rankedMember(
  company: Company,
  member: Member,
  viewer: Member,
  table = standings(company),
): RawRankedMember {
  const all = battleCounts(company, member.idmember);
  const ours = battleCounts(company, member.idmember, 0, viewer.idmember);
  const rank = table.members.findIndex((entry) => entry.member === member) + 1;
  const team = table.members.filter((entry) => entry.member.idstore_pos === member.idstore_pos);
  return {
    ...rawMember(company, member, table),
    battle_won: all.won,
    battle_lost: all.lost,
    battle_total: all.total,
    battle_opponent_won: member === viewer ? 0 : ours.won,
    battle_opponent_lost: member === viewer ? 0 : ours.lost,
    battle_opponent_total: member === viewer ? 0 : ours.total,
    rank_global: rank,
    rank_store: rank,
    rank_pos: shopRank(table, member.idstore_pos),
    rank_store_pos: team.findIndex((entry) => entry.member === member) + 1,
  };
}
