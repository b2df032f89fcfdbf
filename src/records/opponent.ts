import { type BattleCounts, battleCounts, type RawBattleCounts } from '@/records/battleCounts';
import { type RawMember, type User, userGenerator } from '@/records/member';
import { type Loose, record } from '@/records/values';

/** A member with battle and ranking counters. */
export type RawRankedMember = RawMember &
  RawBattleCounts & {
    /** Rank among all members of the company. Any rank is 0 for members who don't take part. */
    rank_global: number;
    rank_store: number;
    /** Rank in the member's shop. */
    rank_pos: number;
    /** Rank of the member's shop among all shops. */
    rank_store_pos: number;
  };

export type Opponent = User & {
  stats: {
    battle: BattleCounts;
    ranking: { global: number; store: number; inStore: number };
  };
};

export function opponentGenerator(raw: Loose<RawRankedMember>): Opponent {
  const member = record(raw);
  return {
    ...userGenerator(member),
    stats: {
      battle: battleCounts(member),
      ranking: {
        global: member.rank_global,
        store: member.rank_pos,
        inStore: member.rank_store,
      },
    },
  };
}
