import type { Answer } from '@/records/answer';
import type { RawBattleCounts } from '@/records/battleCounts';
import type { RawRankedMember } from '@/records/opponent';
import type { RawPeriods } from '@/records/stats';
import type { OnOff } from '@/records/values';

/** A point of sale: one of the company's shops. */
export type RawPos = RawBattleCounts & {
  idstore_pos: number;
  pos: string;
  city: string;
  zipcode: string;
  address: string;
  /** Members can pick the shop only when both are "on". */
  status: OnOff;
  visible: OnOff;
  total_members: number;
  total_pos_year: number;
  xp: number;
  rank_xp: number;
  coins: number;
  rank_store: number;
};

/** A shop's page. Without one of the three, the app keeps what it had. */
export type PosAnswer = Answer<{
  pos: RawPos;
  stats: RawPeriods<{ idtrophy: number }>;
  members: RawRankedMember[];
}>;

export type PosListAnswer = Answer<RawPos[]>;
