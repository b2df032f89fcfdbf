import type { RawPrize } from '@/records/feed';
import { record } from '@/records/values';

/** Points of a prize; undefined if it brings something else. */
export function pointsOf({ reward }: RawPrize): string | undefined {
  const { xp } = record(reward);
  return xp > 0 ? `${xp} XP` : undefined;
}
