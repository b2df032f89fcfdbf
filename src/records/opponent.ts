import { type BattleCounts, battleCounts, type RawBattleCounts } from '@/records/battleCounts';
import { type RawMember, type User, userGenerator } from '@/records/member';
import { type Loose, record } from '@/records/values';

/** A member with battle and ranking counters. */
export type RawRankedMember = RawMember &
  RawBattleCounts & {
    /** Among all members of the company. A place is 0 for who takes no part. */
    rank_global: number;
    rank_store: number;
    /** Among the colleagues of the same shop. */
    rank_pos: number;
    /** The shop's own, among all shops. */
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
