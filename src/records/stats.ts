import { type Loose, list, record } from '@/records/values';

export type RawMedalCounts = {
  medals: number;
  medals_gold: number;
  medals_silver: number;
  medals_bronze: number;
  medals_none: number;
};

/** A member's trophies are ids, a shop's are records. */
export type RawTrophyWon = number | { idtrophy: number };

/** What a member or a shop did in one period. */
type RawStats<TrophyWon extends RawTrophyWon = RawTrophyWon> = RawMedalCounts & {
  xp: number;
  coins: number;
  battle: number;
  battle_win: number;
  battle_lost: number;
  lesson_available: number;
  lesson_complete: number;
  /** Average quiz score out of 10. */
  lesson_average: number;
  trophies: TrophyWon[];
};

export type Period = 'total' | 'month' | 'week' | 'day';

export type RawPeriods<TrophyWon extends RawTrophyWon = RawTrophyWon> = Record<
  Period,
  RawStats<TrophyWon>
>;

export type MedalCounts = {
  total: number;
  gold: number;
  silver: number;
  bronze: number;
  none: number;
};

export function medalCounts(raw: Loose<RawMedalCounts>): MedalCounts {
  const counts = record(raw);
  return {
    total: counts.medals,
    gold: counts.medals_gold,
    silver: counts.medals_silver,
    bronze: counts.medals_bronze,
    none: counts.medals_none,
  };
}

type PeriodStats = {
  xp: number;
  coins: number;
  medals: MedalCounts;
  battle: { total: number; win: number; lost: number };
  lesson: { total: number; completed: number; average: number };
  trophies: RawTrophyWon[];
};

function statsGenerator(raw: Loose<RawStats>): PeriodStats {
  const stats = record(raw);
  return {
    xp: stats.xp,
    coins: stats.coins,
    medals: medalCounts(stats),
    battle: { total: stats.battle, win: stats.battle_win, lost: stats.battle_lost },
    lesson: {
      total: stats.lesson_available,
      completed: stats.lesson_complete,
      average: stats.lesson_average,
    },
    trophies: list(stats.trophies),
  };
}

export type PeriodsStats = Record<Period, PeriodStats>;

export function periodsGenerator(raw: Loose<RawPeriods>): PeriodsStats {
  const periods = record(raw);
  return {
    total: statsGenerator(periods.total),
    month: statsGenerator(periods.month),
    week: statsGenerator(periods.week),
    day: statsGenerator(periods.day),
  };
}
