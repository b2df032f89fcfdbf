import type { BattleStatus } from '@/constants/enums';
import type { Answer, Paging } from '@/records/answer';
import type { RawKeyPoints } from '@/records/keyPoints';
import { type RawMember, type User, userGenerator } from '@/records/member';
import { type Opponent, opponentGenerator, type RawRankedMember } from '@/records/opponent';
import type { RawPos } from '@/records/pos';
import { type Question, questionGenerator, type RawQuestion } from '@/records/question';
import { type Loose, list, record, type YesNo } from '@/records/values';

type RawPodiumMember = {
  idmember: number;
  rank: number;
  score: number;
  duration: number;
  status: BattleStatus;
};

export type RawBattle = {
  idbattle: number;
  /** Id of the member who started the battle. */
  idmember: number;
  create: string;
  expired: string;
  pos: string;
  type: 'member' | 'pos';
  /** Status, score and duration are the signed-in member's. */
  status: BattleStatus;
  score: number;
  duration: number;
  /** The number of questions. */
  questions: number;
  xp: number;
  coins: number;
  /** The opponents, without the signed-in member. */
  members: RawRankedMember[];
  /** The opposing shop first; empty in a battle between members. */
  poss: RawPos[];
  /** All players. */
  podium_members: RawPodiumMember[];
  podium_pos: unknown[];
};

/** "battle": may be challenged; "battle_ready": a battle is under way. */
export type RawCandidate = (RawRankedMember | RawPos) & { battle: YesNo; battle_ready: YesNo };

export type BattleListAnswer = Answer<Paging & { battles: RawBattle[]; member: RawMember }> & {
  member_key_points: Partial<Pick<RawKeyPoints, 'notification'>>;
};

export type BattleAnswer = Answer<{ battle: RawBattle; questions: RawQuestion[] }>;

export type BattleResultAnswer = Answer<{ battle: RawBattle; member: RawMember }>;

export type BattleCandidatesAnswer = Answer<Paging & { opponents: RawCandidate[] }>;

/** A battle that expired unplayed counts as lost. */
type PlayedStatus = Exclude<BattleStatus, 'no_play'>;

type PodiumMember = {
  id: number;
  rank: number;
  score: number;
  duration: number;
  questions: number;
  status: PlayedStatus;
};

export type Battle = {
  id: number;
  /** Id of the member who started the battle. */
  creator: number;
  createdAt: string;
  expireAt: string;
  name: string;
  score: number;
  duration: number;
  nbquestions: number;
  type: RawBattle['type'];
  members_length: number;
  status: PlayedStatus;
  opponents: Opponent[];
  member: User | null;
  rewards: { xp: number; coins: number };
  /** The opposing shop. */
  pos_opponent: RawPos | null;
  podium: { members: PodiumMember[]; pos: unknown[] };
};

function played(status: BattleStatus): PlayedStatus {
  return status === 'no_play' ? 'lost' : status;
}

/** Number of questions in a battle, if the server doesn't send it. */
const QUESTIONS = 10;

export function battleGenerator(raw: Loose<RawBattle>, member?: Loose<RawMember>): Battle {
  const battle = record(raw);
  const questions = battle.questions ?? QUESTIONS;
  const opponents = list(battle.members);
  return {
    id: battle.idbattle,
    creator: battle.idmember,
    createdAt: battle.create,
    expireAt: battle.expired,
    name: battle.pos,
    score: battle.score,
    duration: battle.duration,
    nbquestions: questions,
    type: battle.type,
    members_length: opponents.length,
    status: played(battle.status),
    opponents: opponents.map(opponentGenerator),
    member: member ? userGenerator(member) : null,
    rewards: { xp: battle.xp ?? 0, coins: battle.coins ?? 0 },
    pos_opponent: battle.poss?.[0] ?? null,
    podium: {
      members: list(battle.podium_members).map(({ idmember, rank, score, duration, status }) => ({
        id: idmember,
        rank,
        score: score || 0,
        duration: duration || 0,
        questions,
        status: played(status),
      })),
      pos: list(battle.podium_pos),
    },
  };
}

type BattleRows = Pick<BattleListAnswer['response'], 'battles' | 'member'>;

export function battlesOf(answer: Loose<BattleRows>): Battle[] {
  const { battles, member } = record(answer);
  return list(battles).map((raw) => battleGenerator(raw, member));
}

/** `product`: what the question is about. */
type BattleQuestion = Question & { product: string | undefined };

/** A battle to be played. */
export type OpenBattle = { battle: Battle; questions: BattleQuestion[] };

export function openBattleGenerator(answer: Loose<BattleAnswer>): OpenBattle {
  const { battle, questions } = record(answer?.response);
  return {
    battle: battleGenerator(battle),
    questions: list(questions).map((raw) => ({ ...questionGenerator(raw), product: raw.title })),
  };
}
