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
export type RawStats<TrophyWon extends RawTrophyWon = RawTrophyWon> = RawMedalCounts & {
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
