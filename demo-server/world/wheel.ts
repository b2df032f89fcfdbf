import type { RawPrize } from '../../src/records/feed.ts';
import { endOf } from './battleEnds.ts';
import { battlesOf, statusFor } from './battles.ts';
import { dayOf } from './dates.ts';
import type { Company, Member } from './types.ts';

/** A member's challenge from the wheel, for the rest of that day. */
export type DayChallenge = { idachievement: number; at: number; isMet: boolean };

type Prize = RawPrize & {
  /** Whether the member has met the challenge since the given time. */
  isDone: (company: Company, member: Member, since: number) => boolean;
};

/**
 * Whether the member has won a medal since then. `hadOne`: in a lesson that already had one, or in
 * a new one.
 */
function hasMedal({ gains }: Member, since: number, hadOne: boolean) {
  const medals = gains.filter(({ idlesson, xp }) => idlesson !== undefined && xp > 0);
  const earlier = medals.filter(({ at }) => at < since).map(({ idlesson }) => idlesson);
  return medals.some(({ at, idlesson }) => at >= since && earlier.includes(idlesson) === hadOne);
}

const PRIZES: Prize[] = [
  {
    idachievement: 901,
    code: 'battles_won',
    title: 'Win a battle',
    reward: { xp: 50 },
    isDone: (company, { idmember }, since) =>
      battlesOf(company, idmember).some(
        (battle) => endOf(battle) >= since && statusFor(battle, idmember, Date.now()) === 'won',
      ),
  },
  {
    idachievement: 902,
    code: 'lessons_medal',
    title: 'Earn a medal in a new lesson',
    reward: { xp: 40 },
    isDone: (_, member, since) => hasMedal(member, since, false),
  },
  {
    idachievement: 903,
    code: 'members_rewards',
    title: 'A present, just like that',
    reward: { xp: 20 },
    isDone: () => true,
  },
  {
    idachievement: 904,
    code: 'battles_create',
    title: 'Challenge a colleague to a battle',
    reward: { xp: 30 },
    isDone: ({ battles }, { idmember }, since) =>
      battles.some(({ created, players }) => created >= since && players[0]?.idmember === idmember),
  },
  {
    idachievement: 905,
    code: 'lessons_medal_upgrade',
    title: 'Turn a medal into a better one',
    reward: { xp: 60 },
    isDone: (_, member, since) => hasMedal(member, since, true),
  },
];

export const rawPrizes = PRIZES.map(({ isDone: _, ...prize }): RawPrize => prize);

/** Today's challenge of a member, and whether it is met. */
export function prizeOf({ dayChallenge }: Member) {
  if (!dayChallenge || dayOf(dayChallenge.at) !== dayOf(Date.now())) return undefined;
  const prize = rawPrizes.find(({ idachievement }) => idachievement === dayChallenge.idachievement);
  return prize && { prize, isMet: dayChallenge.isMet };
}

/** Gives the points for today's challenge as soon as it is met. */
export function settleChallenge(company: Company, member: Member) {
  const open = member.dayChallenge;
  if (!open || open.isMet || !prizeOf(member)) return;
  const prize = PRIZES.find(({ idachievement }) => idachievement === open.idachievement);
  if (!prize?.isDone(company, member, open.at)) return;
  open.isMet = true;
  member.gains.push({ at: Date.now(), xp: prize.reward.xp, coins: 0 });
}

const MEDALS_FOR_BATTLES = 3;

/** Newcomers can't battle, and members without a medal can't improve one. */
function isWithinReach({ code }: RawPrize, { results }: Member): boolean {
  const medals = results.filter(({ medal }) => medal !== 'NONE');
  if (code.startsWith('battles')) return medals.length >= MEDALS_FOR_BATTLES;
  return code !== 'lessons_medal_upgrade' || medals.some(({ medal }) => medal !== 'GOLD');
}

/** Draws a challenge. Returns undefined if the member already has one today. */
export function turnWheel(company: Company, member: Member): RawPrize | undefined {
  if (prizeOf(member)) return undefined;
  const prizes = rawPrizes.filter((prize) => isWithinReach(prize, member));
  const prize = prizes[Math.floor(Math.random() * prizes.length)];
  if (!prize) return undefined;
  member.dayChallenge = { idachievement: prize.idachievement, at: Date.now(), isMet: false };
  settleChallenge(company, member);
  return prize;
}
