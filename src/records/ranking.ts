import type { Answer, Paging } from '@/records/answer';
import type { RawRankedMember } from '@/records/opponent';
import type { RawPos } from '@/records/pos';

/** "store_pos": the members of one shop; "sponsor": by the number of colleagues they brought. */
export type RankingKind = 'member' | 'pos' | 'store_pos' | 'sponsor';

/** Null where nothing was chosen. */
type RawRankingFilters = {
  idcategory_store: number[] | null;
  idbrand: number[] | null;
  year: string | null;
  /** 1 to 12. */
  month: number | null;
};

/** `rank_count` and `count` are the colleagues brought, in the ranking of sponsors. */
type RawRankedRow = (RawRankedMember & { rank_count?: number; count?: number }) | RawPos;

export type RawRanking = Paging &
  RawRankingFilters & {
    /** The place of the member who asks, or of the member's shop; 0 without one. */
    ranking: number;
    ranking_xp: number;
    ranking_count: number;
    /** What the ranking counts when no year or month was chosen. "year": all of them. */
    period_type: 'week' | 'month' | 'year' | null;
    /** Who asks, or the shop of who asks. */
    current: RawRankedRow | null;
    rankings: (RawRankedRow & { rank: number })[];
    filters: RawRankingFilters;
  };

export type RankingAnswer = Answer<RawRanking>;

/** A ranking that runs beside the standing ones, or has ended (then it has an archive id). */
export type RawRankingItem = {
  idranking?: number;
  idranking_archive?: number;
  idachievement: number;
  type: 'member' | 'pos';
  title: string;
  picture_miniature: string;
  picture_banner: string;
  ranking_start_date: string;
  ranking_end_date: string;
  start_date: string;
  end_date: string;
  filters: {
    idcategory_store: { idcategory_store: number }[];
    idbrand: { idbrand: number }[];
    idjob_store: { idjob_store: number }[];
    idsegment: { idsegment: number }[];
    idlesson: { idlesson: number }[];
    idquizz: { idquizz: number }[];
    min_quizz: number | null;
  };
};

export type RankingListAnswer = Answer<{
  status: 'in_progress' | 'archived';
  list: RawRankingItem[];
}>;
