import { type BattleCounts, battleCounts } from '@/records/battleCounts';
import { type User, userGenerator } from '@/records/member';
import type { RawRankedMember } from '@/records/opponent';
import { type Loose, record } from '@/records/values';

type Ranks = { global: number; inStore: number; pos: number; store: number };

/** A member as profiles and shops show one. Opponents in a battle carry other ranks. */
export type Colleague = User & { stats: { battle: BattleCounts; rank: Ranks } };

export function colleagueGenerator(raw: Loose<RawRankedMember>): Colleague {
  const member = record(raw);
  return {
    ...userGenerator(member),
    stats: {
      battle: battleCounts(member),
      rank: {
        global: member.rank_global,
        inStore: member.rank_store,
        pos: member.rank_pos,
        store: member.rank_store_pos,
      },
    },
  };
}
