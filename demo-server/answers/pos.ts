/*
 * Builds the answer for a shop by adding up its team's coins and battles, while the rank and the
 * experience come from the standings.
 */
import type { RawPos } from '../../src/records/pos.ts';
import { battleCounts } from '../world/battles.ts';
import { coinsOf, sum } from '../world/progress.ts';
import { standings } from '../world/standings.ts';
import type { Company, Shop } from '../world/types.ts';

export const teamOf = (company: Company, shop: Shop) =>
  company.members.filter((member) => member.idstore_pos === shop.idstore_pos);

/**
 * Pass a ready table when building several shops, since the default works out the standings again
 * for each.
 */
export function rawPos(company: Company, shop: Shop, table = standings(company)): RawPos {
  const team = teamOf(company, shop);
  const battles = team.map((member) => battleCounts(company, member.idmember));
  // `stars` is taken out because the answer sends it as total_pos_year; the other fields of the
  // shop go out under their own names.
  const { stars, ...place } = shop;
  const { rank = 0, xp = 0 } = table.shops.get(shop.idstore_pos) ?? {};
  return {
    ...place,
    status: 'on',
    visible: 'on',
    total_members: team.length,
    total_pos_year: stars,
    xp,
    rank_xp: null,
    coins: sum(team, coinsOf),
    rank_store: rank,
    battle_won: sum(battles, ({ won }) => won),
    battle_lost: sum(battles, ({ lost }) => lost),
    battle_total: sum(battles, ({ total }) => total),
    battle_opponent_won: 0,
    battle_opponent_lost: 0,
    battle_opponent_total: 0,
  };
}
