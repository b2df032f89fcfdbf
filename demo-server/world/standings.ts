import { sum, xpOf } from './progress.ts';
import { rank } from './ranks.ts';
import type { Company, Member } from './types.ts';

type Place = { rank: number; xp: number };
/** All-time ranks, by id. */
export type Standings = {
  /** `inShop`: the rank within the member's shop. */
  members: Map<number, Place & { inShop: number }>;
  shops: Map<number, Place>;
};

/** Whether a member is ranked and can be challenged: not if anonymous or never signed in. */
export const takesPart = ({ type, firstLogin }: Member) => type !== 'anonymous' && !firstLogin;

export function standings(company: Company): Standings {
  const members: Standings['members'] = new Map();
  const rows = rank(company.members.filter(takesPart), xpOf);
  const teams = Map.groupBy(rows, ({ who }) => who.idstore_pos);
  for (const team of teams.values()) {
    const inShop = new Map(rank(team, ({ points }) => points).map((row) => [row.who, row.rank]));
    for (const row of team) {
      const place = { rank: row.rank, xp: row.points, inShop: inShop.get(row) ?? 0 };
      members.set(row.who.idmember, place);
    }
  }
  const shops = rank(company.shops, ({ idstore_pos }) =>
    sum(teams.get(idstore_pos) ?? [], ({ points }) => points),
  );
  return {
    members,
    shops: new Map(shops.map((row) => [row.who.idstore_pos, { rank: row.rank, xp: row.points }])),
  };
}
