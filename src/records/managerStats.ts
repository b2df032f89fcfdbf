import type { ProfileMode } from '@/constants/enums';
import type { Answer } from '@/records/answer';
import type { ManagerLike } from '@/records/keyPoints';
import type { MedalCode } from '@/records/medal';
import type { RawMember } from '@/records/member';
import { isYes, type Loose, list, record, type YesNo } from '@/records/values';

/** Rates are percentages, averages scores out of 10. The last period's may be missing. */
type RawManagerPos = {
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
  /** Empty unless the member's profile is public. */
  categories_stores: { category: string; medal: MedalCode; formation_rate: number }[];
};

/** What managers see of their shop. */
export type ManagerStatsAnswer = Answer<{
  pos: RawManagerPos;
  /** One entry a month, oldest first. */
  pos_formation_rate: { date: string; formation_rate: number }[];
  members: RawTeamMember[];
}> & { metadata: { start_date: string } };

/** One of the manager's team. */
export interface TeamMember {
  idmember: number;
  idstore_pos: number;
  firstname: string;
  lastname: string;
  picture: string | null;
  type: ProfileMode;
  /** The like that the manager gave last. */
  like: ManagerLike | null;
  canBeLiked: boolean;
  /** Progress in each category of the catalogue. */
  activity: { name: string; medal: MedalCode; percent: number }[];
}

export interface ManagerStats {
  /** Start date of the figures. */
  since: string | null;
  pos: Partial<RawManagerPos>;
  /** The share of lessons done at the end of each month, oldest first. */
  months: { date: string; percent: number }[];
  team: TeamMember[];
}

export const MANAGER_LIKES: readonly ManagerLike[] = ['like_1', 'like_2', 'like_3'];

function teamMember(raw: NonNullable<Loose<RawTeamMember>>): TeamMember {
  const { idmember, idstore_pos, firstname, lastname, picture, type } = raw;
  return {
    ...{ idmember, idstore_pos, firstname, lastname, picture, type },
    like: MANAGER_LIKES.find((like) => like === raw.manager_like) ?? null,
    canBeLiked: isYes(raw.manager_can_like),
    activity: list(raw.categories_stores).map(({ category, medal, formation_rate }) => ({
      name: category,
      medal,
      percent: Math.round(formation_rate) || 0,
    })),
  };
}

export function managerStats({ response, metadata }: Loose<ManagerStatsAnswer> & object) {
  const { pos, pos_formation_rate, members } = record(response);
  // Some servers send these numbers as texts.
  const figures = Object.entries(record(pos)).map(
    ([name, value]) => [name, Number.parseFloat(String(value))] as const,
  );
  const stats: ManagerStats = {
    since: metadata?.start_date ?? null,
    pos: Object.fromEntries(figures.filter(([, value]) => !Number.isNaN(value))),
    months: list(pos_formation_rate).map(({ date, formation_rate }) => ({
      date,
      percent: Number(formation_rate) || 0,
    })),
    team: list(members).map(teamMember),
  };
  return stats;
}
