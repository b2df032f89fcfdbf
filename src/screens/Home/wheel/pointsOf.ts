import type { RawPrize } from '@/records/feed';
import { record } from '@/records/values';

/** The points that a prize brings; nothing for one that brings something else. */
export function pointsOf({ reward }: RawPrize): string | undefined {
  const { xp } = record(reward);
  return xp > 0 ? `${xp} XP` : undefined;
}
