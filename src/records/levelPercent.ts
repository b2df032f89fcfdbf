import type { KeyPoints } from '@/records/keyPoints';

/** A member's points, with the limits of their level. */
export type LevelPoints = Pick<KeyPoints, 'xp' | 'level' | 'next_level'>;

/** How far the member has come from their level to the next, from 0 to 100. */
export function levelPercent(points: LevelPoints | null | undefined): number {
  if (!points) return 0;
  const from = points.level?.xp_minimum ?? 0;
  const to = points.next_level?.xp_minimum ?? from;
  // There is no level above: show the highest one as complete.
  if (to <= from) return 100;
  return Math.min(100, Math.max(0, (100 * ((points.xp ?? 0) - from)) / (to - from)));
}
