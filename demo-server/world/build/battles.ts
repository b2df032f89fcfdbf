import { chance } from '../chance.ts';
import { DAY, HOUR } from '../dates.ts';
import type { Battle, Company, Member, Player } from '../types.ts';

const QUESTIONS = 5;

const player = ({ idmember }: Member, score: number | null, seconds = 0): Player => ({
  idmember,
  score,
  seconds,
});

/**
 * Battles of one member with colleagues: two that wait for the member's answers, one that waits
 * for the colleague's, and some that are over.
 */
export function buildBattles(company: Company, member: Member, firstId: number, now: number) {
  const random = chance(member.idmember);
  const rivals = company.members.filter((other) => other !== member && !other.firstLogin);
  return rivals.slice(0, 9).map((rival, index): Battle => {
    const created = now - (index < 3 ? (index + 1) * 5 * HOUR : index * 4 * DAY);
    const theirs = player(rival, Math.floor(random() * 5) + 1, 30 + Math.floor(random() * 40));
    const mine = player(member, Math.floor(random() * 6), 30 + Math.floor(random() * 40));
    const players =
      index < 2
        ? [theirs, player(member, null)]
        : index === 2
          ? [mine, player(rival, null)]
          : [mine, theirs];
    return {
      idbattle: firstId + index,
      players,
      created,
      expires: created + 3 * DAY,
      questions: QUESTIONS,
      xp: 20,
      coins: 2,
    };
  });
}
