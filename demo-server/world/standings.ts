import { sum, xpOf } from './progress.ts';
import type { Company, Member } from './types.ts';

export type Standings = {
  /** All members, the best first. */
  members: { member: Member; xp: number }[];
  /** All shops, the best first. */
  shops: { idstore_pos: number; xp: number }[];
};

export function standings(company: Company): Standings {
  const byXp = (one: { xp: number }, other: { xp: number }) => other.xp - one.xp;
  const members = company.members.map((member) => ({ member, xp: xpOf(member) })).sort(byXp);
  const shops = company.shops.map(({ idstore_pos }) => {
    const team = members.filter(({ member }) => member.idstore_pos === idstore_pos);
    return { idstore_pos, xp: sum(team, ({ xp }) => xp) };
  });
  return { members, shops: shops.sort(byXp) };
}

export const shopRank = ({ shops }: Standings, idstore_pos: number) =>
  shops.findIndex((shop) => shop.idstore_pos === idstore_pos) + 1;
