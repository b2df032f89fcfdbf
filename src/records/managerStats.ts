import type { Answer } from '@/records/answer';
import type { ManagerLike } from '@/records/keyPoints';
import type { MedalCode } from '@/records/medal';
import type { RawMember } from '@/records/member';
import type { YesNo } from '@/records/values';

/** Percentages, and scores out of 10. Those of the period before are left out when there are none. */
export type RawManagerPos = {
  lessons_rate: number;
  lessons_rate_last_period?: number;
  average_quizz: number;
  average_quizz_last_period?: number;
};

export type RawTeamMember = Pick<
  RawMember,
  'idmember' | 'idstore_pos' | 'firstname' | 'lastname' | 'picture' | 'type'
> & {
  manager_can_like: YesNo;
  manager_like: ManagerLike | null;
  /** Only members with a public profile have any. */
  categories_stores: { category: string; medal: MedalCode; formation_rate: number }[];
};

/** What managers see of their shop. */
export type ManagerStatsAnswer = Answer<{
  pos: RawManagerPos;
  /** A month each, oldest first. */
  pos_formation_rate: { date: string; formation_rate: number }[];
  members: RawTeamMember[];
}> & { metadata: { start_date: string } };
