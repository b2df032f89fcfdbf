import type { Loose } from '@/records/values';
import { record } from '@/records/values';

/** Battles of a member or a shop; the opponent counts are those against the member signed in. */
export type RawBattleCounts = {
  battle_won: number;
  battle_lost: number;
  battle_total: number;
  battle_opponent_won: number;
  battle_opponent_lost: number;
  battle_opponent_total: number;
};

type Counts = { win: number; lost: number; total: number };

export type BattleCounts = Counts & { versus: Counts };

export function battleCounts(raw: Loose<RawBattleCounts>): BattleCounts {
  const counts = record(raw);
  return {
    win: counts.battle_won,
    lost: counts.battle_lost,
    total: counts.battle_total,
    versus: {
      win: counts.battle_opponent_won,
      lost: counts.battle_opponent_lost,
      total: counts.battle_opponent_total,
    },
  };
}
