import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { LevelPoints } from '@/records/levelPercent';
import type { Profile } from '@/records/profile';
import { list } from '@/records/values';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';

/** The level for a member's card. Only a level with a name has a page to open. */
export function useLevel({ level: { id }, ...member }: Profile) {
  const levels = list(useAppSelector((state) => selectLaunch(state).levels));
  const level = levels.find((entry) => entry.id === id);
  // `member.xp` is newer: only the profile answer updates the statistics.
  const xp = member.xp || member.stats.total.xp || 0;
  const [next] = levels.filter(({ require }) => require > xp).sort((a, b) => a.require - b.require);
  const points: LevelPoints | undefined = level && {
    xp,
    level: { xp_minimum: level.require },
    next_level: next ? { xp_minimum: next.require } : null,
  };
  return {
    level,
    points,
    onLevelDetails: level?.name ? () => go(ROUTES.APP.PROFILE.LEVEL, { level }) : undefined,
  };
}
