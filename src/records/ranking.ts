import type { Answer, Paging } from '@/records/answer';
import { type User, userGenerator } from '@/records/member';
import type { RawRankedMember } from '@/records/opponent';
import { type Pos, possGenerator, type RawPos } from '@/records/pos';
import { type Loose, list, record } from '@/records/values';

/** "store_pos": the members of one shop; "sponsor": by the number of colleagues they brought. */
export type RankingKind = 'member' | 'pos' | 'store_pos' | 'sponsor';

/** The filters of a ranking; null where nothing was chosen. */
type RawRankingFilters = {
  idcategory_store: number[] | null;
  idbrand: number[] | null;
  year: string | null;
  /** The month, from 1 to 12. */
  month: number | null;
};

/** Colleagues brought, in the ranking of sponsors. For the signed-in member: `ranking_count`. */
type RawBrought = { rank_count?: number; count?: number; ranking_count?: number };

type RawRankedRow = (RawRankedMember & RawBrought) | RawPos;

export type RawRanking = Paging &
  RawRankingFilters & {
    /** Rank of the signed-in member, or of their shop; 0 without one. */
    ranking: number;
    ranking_xp: number;
    ranking_count: number;
    /** The period, if no year or month is chosen. "year": all years. */
    period_type: 'week' | 'month' | 'year' | null;
    /** The signed-in member, or their shop. */
    current: RawRankedRow | null;
    rankings: (RawRankedRow & { rank: number })[];
    filters: RawRankingFilters;
  };

export type RankingAnswer = Partial<Answer<RawRanking>>;

/** A ranking for a limited time. It has an archive id once it has ended. */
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

export type RankingListAnswer = Partial<
  Answer<{ status: 'in_progress' | 'archived'; list: RawRankingItem[] }>
>;

/** `ranking`: the rank, or 0 without one. `sponsor`: the number of colleagues brought. */
export type RankedMember = User & { ranking: number; sponsor: number };
type RankedShop = Pos & { ranking: number };
export type RankingEntry = RankedMember | RankedShop;

export type RankingBoard = {
  /** The member's own row, or that of their shop. */
  current: RankingEntry | null;
  items: RankingEntry[];
  filters: RawRankingFilters;
  isFiltered: boolean;
  periodeType: RawRanking['period_type'];
};

function rankingEntry(raw: Loose<RawRankedRow>, ranking: number, isFiltered: boolean) {
  const row = record(raw);
  const standing = {
    ranking: ranking || 0,
    // Without a filter, all points count.
    rank_xp: row.rank_xp ?? (isFiltered ? null : (row.xp ?? null)),
  };
  if (!('idmember' in row)) return { ...possGenerator(row), ...standing };
  const sponsor = row.ranking_count || row.rank_count || row.count || 0;
  return { ...userGenerator(row), ...standing, sponsor };
}

export function rankingBoard(answer: Loose<RankingAnswer>): RankingBoard {
  const board = record(answer?.response);
  const { idcategory_store, idbrand, year, month } = record(board.filters);
  const filters = {
    idcategory_store: idcategory_store?.length ? list(idcategory_store) : null,
    idbrand: idbrand?.length ? list(idbrand) : null,
    year: year ? String(year) : null,
    month: month || null,
  };
  const isFiltered = Object.values(filters).some(Boolean);
  const { current, ranking, ranking_xp, ranking_count } = board;
  // `ranking_xp` is the member's. A shop has its points in its own row.
  const rank_xp = current && !('idmember' in current) ? current.rank_xp : ranking_xp;
  return {
    current: current
      ? rankingEntry({ ranking_count, ...current, rank_xp }, ranking, isFiltered)
      : null,
    items: list(board.rankings).map((row) => rankingEntry(row, row.rank, isFiltered)),
    filters,
    isFiltered,
    periodeType: board.period_type || null,
  };
}
