import type { MedalCode } from '../../src/records/medal.ts';
import type { Company, Gain, LessonResult, Member } from './types.ts';

/** Rewards of each medal, and the lowest `score` (out of 10) for it. The best comes first. */
export const MEDALS: Record<MedalCode, { xp: number; coins: number; score: number }> = {
  GOLD: { xp: 100, coins: 10, score: 10 },
  SILVER: { xp: 60, coins: 6, score: 9 },
  BRONZE: { xp: 30, coins: 3, score: 8 },
  NONE: { xp: 0, coins: 0, score: 0 },
};

const CODES = Object.keys(MEDALS) as MedalCode[];
export const medalFor = (score: number) =>
  CODES.find((code) => score >= MEDALS[code].score) ?? 'NONE';

export function medalGain({ idlesson, medal, at }: LessonResult): Gain {
  const { xp, coins } = MEDALS[medal];
  return { at, xp, coins, idlesson };
}

export const sum = <T>(items: readonly T[], value: (item: T) => number) =>
  items.reduce((total, item) => total + value(item), 0);

export const xpOf = (member: Member) => sum(member.gains, (gain) => gain.xp);
export const coinsOf = (member: Member) => sum(member.gains, (gain) => gain.coins);

export function levelsAround(company: Company, xp: number) {
  const reached = company.levels.findLastIndex((level) => level.xp_minimum <= xp);
  const level = company.levels[Math.max(reached, 0)];
  if (!level) throw new Error(`${company.store.store} has no levels`);
  return { level, next: company.levels[reached + 1] ?? level };
}
