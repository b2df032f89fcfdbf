import type { RawBattleCounts } from '@/records/battleCounts';
import type { RawMember } from '@/records/member';

/** A member with battle and ranking counters. */
export type RawRankedMember = RawMember &
  RawBattleCounts & {
    rank_global: number;
    rank_store: number;
    rank_pos: number;
    rank_store_pos: number;
  };
