import type { Answer, Paging } from '@/records/answer';
import type { RawKeyPoints } from '@/records/keyPoints';
import type { RawMember } from '@/records/member';
import type { RawRankedMember } from '@/records/opponent';
import type { RawPos } from '@/records/pos';
import type { RawQuestion } from '@/records/question';
import type { YesNo } from '@/records/values';

/** "finish": played, and waiting for the others; "no_play": expired before the member played. */
export type RawBattleStatus = 'won' | 'lost' | 'finish' | 'waiting' | 'no_play';

export type RawPodiumMember = {
  idmember: number;
  rank: number;
  score: number;
  duration: number;
  status: RawBattleStatus;
};

export type RawBattle = {
  idbattle: number;
  /** Who started the battle. */
  idmember: number;
  create: string;
  expired: string;
  pos: string;
  type: 'member' | 'pos';
  /** For the member who asks. */
  status: RawBattleStatus;
  score: number;
  duration: number;
  /** Their number. */
  questions: number;
  xp: number;
  coins: number;
  /** The opponents, without the member who asks. */
  members: RawRankedMember[];
  /** The opposing shop first; empty in a battle between members. */
  poss: RawPos[];
  /** All players. */
  podium_members: RawPodiumMember[];
  podium_pos: unknown[];
};

export type RawBattleQuestion = RawQuestion & { title: string };

/** "battle": may be challenged; "battle_ready": a battle is under way. */
export type RawBattleCandidate = (RawRankedMember | RawPos) & {
  battle: YesNo;
  battle_ready: YesNo;
};

export type BattleListAnswer = Answer<Paging & { battles: RawBattle[]; member: RawMember }> & {
  member_key_points: Partial<Pick<RawKeyPoints, 'notification'>>;
};

export type BattleAnswer = Answer<{ battle: RawBattle; questions: RawBattleQuestion[] }>;

export type BattleResultAnswer = Answer<{ battle: RawBattle; member: RawMember }>;

export type BattleCandidatesAnswer = Answer<Paging & { opponents: RawBattleCandidate[] }>;
