import type { TextKey } from '@/localization/texts/types';
import type { PeriodsStats } from '@/records/stats';

/** Offsets from the card's edges; negative ones let the picture overhang and be cut. */
type Placement = { top?: number; right?: number; bottom?: number; left?: number };

export type StatisticsCard = {
  id: number;
  /** One of the theme's profile pictures. */
  image: Placement & {
    source: 'money' | 'medal' | 'battle' | 'crown' | 'player' | 'trophy';
    size: number;
  };
  /** Position of a second copy of the picture. */
  mirror?: Placement;
  value: string | number;
  description: string;
  isHidden?: boolean;
};

type StatisticsOptions = {
  current: Pick<PeriodsStats, 'week' | 'total'>;
  t: (key: TextKey, values?: { count: number }) => string;
  isPos?: boolean;
};

/** The cards that sum up a member or a shop on the profile. */
export function statisticsGenerator({ current, t, isPos }: StatisticsOptions): StatisticsCard[] {
  const { week, total } = current;
  const weekXp = week.xp || 0;
  const goldMedals = total.medals.gold || 0;
  const { win, total: battles } = total.battle;
  const victories = win && battles ? Math.round((win / battles) * 100) : 0;
  const completed = total.lesson.completed || 0;
  const trophies = total.trophies.length;
  const average = week.lesson.completed > 0 ? (week.lesson.average ?? null) : null;
  return [
    {
      id: 1,
      image: { source: 'money', size: 60, top: 0, right: -5 },
      value: `${weekXp} xp`,
      description: t('profile_stats_week_xp', { count: weekXp }),
    },
    {
      id: 2,
      image: { source: 'medal', size: 110, top: 30, left: -50 },
      value: goldMedals,
      description: t('profile_stats_gold_medals', { count: goldMedals }),
    },
    {
      id: 3,
      image: { source: 'battle', size: 100, right: -40, bottom: -40 },
      mirror: { top: -40, left: -40 },
      value: `${victories} %`,
      description: t('profile_stats_victory_percent', { count: victories }),
    },
    {
      id: 4,
      image: { source: 'crown', size: 110, right: -50, bottom: -40 },
      value: average === null ? '-' : `${average} / 10`,
      description: t('profile_stats_average_lessons'),
      isHidden: isPos,
    },
    {
      id: 5,
      image: { source: 'player', size: 110, right: -20, bottom: -50 },
      mirror: { top: -60, left: -5 },
      value: `${completed} / ${total.lesson.total || 0}`,
      description: t('profile_stats_completed_lessons', { count: completed }),
      isHidden: isPos,
    },
    {
      id: 6,
      image: { source: 'trophy', size: 110, top: 0, right: -35 },
      value: trophies,
      description: t('profile_stats_winned_trophies', { count: trophies }),
    },
  ];
}
