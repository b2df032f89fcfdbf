/*
 * Turns a member into the answers that show one: a plain profile, and a ranked form that spreads
 * the profile and adds battles and places. Experience, coins, level and ranks are worked out from
 * the company and the member at each call. The dates of an asked deletion come from their own
 * function, which the profile spreads in.
 */
import type { RawMember } from '../../src/records/member.ts';
import type { RawRankedMember } from '../../src/records/opponent.ts';
import { battleCounts } from '../world/battles.ts';
import { DAY, dateText } from '../world/dates.ts';
import { coinsOf, levelsAround, xpOf } from '../world/progress.ts';
import { type Standings, standings } from '../world/standings.ts';
import type { Company, Member } from '../world/types.ts';

const RETRACT_DAYS = 7;
const DELETE_DAYS = 30;

/**
 * All three dates are null until a deletion is asked for. A request on 1 March gives 1, 8 and 31
 * March, as the days are counted from the moment of the request.
 */
export function deletionDates({ deletionAsked }: Member) {
  const after = (days: number) =>
    deletionAsked === null ? null : dateText(deletionAsked + days * DAY);
  return {
    request_delete: after(0),
    request_delete_expired: after(RETRACT_DAYS),
    member_delete: after(DELETE_DAYS),
  };
}

export function rawMember(company: Company, member: Member): RawMember {
  const { idmember, idstore_pos, idjob_store } = member;
  // A member whose shop is not found still gets a profile, with empty texts for the shop and the
  // city.
  const shop = company.shops.find((entry) => entry.idstore_pos === idstore_pos);
  // Used for both the level and the xp sent, so the two agree.
  const xp = xpOf(member);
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
    rank_xp: null,
    coins: coinsOf(member),
    others_store_pos: company.shops
      .filter((entry) => member.others.includes(entry.idstore_pos))
      .map((entry) => ({ idstore_pos: entry.idstore_pos, pos: entry.pos })),
    ...deletionDates(member),
  };
}

/** `viewer`: the signed-in member. The `battle_opponent` counts are for battles between the two. */
export function rankedMember(
  company: Company,
  member: Member,
  viewer: Member,
  table: Standings = standings(company),
): RawRankedMember {
  const all = battleCounts(company, member.idmember);
  // Counted between this member and the viewer. When they are the same person there is no
  // opponent, so the answer below puts 0 in these fields.
  const ours = battleCounts(company, member.idmember, 0, viewer.idmember);
  // A member missing from the table gets rank 0, as does a missing shop. The default table is
  // worked out anew at each call, so pass one table when ranking a whole list.
  const { rank = 0, inShop = 0 } = table.members.get(member.idmember) ?? {};
  return {
    ...rawMember(company, member),
    battle_won: all.won,
    battle_lost: all.lost,
    battle_total: all.total,
    battle_opponent_won: member === viewer ? 0 : ours.won,
    battle_opponent_lost: member === viewer ? 0 : ours.lost,
    battle_opponent_total: member === viewer ? 0 : ours.total,
    rank_global: rank,
    rank_store: rank,
    rank_pos: inShop,
    rank_store_pos: table.shops.get(member.idstore_pos)?.rank ?? 0,
  };
}
