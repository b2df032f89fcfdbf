import type {
  RankingAnswer,
  RankingKind,
  RankingListAnswer,
  RawRanking,
  RawRankingItem,
} from '@/records/ranking';
import { list, record } from '@/records/values';
import { createDomain } from '@/state/framework/domain';
import { operations, type RunContext } from '@/state/framework/operation';

/** The kinds of ranking that may have a start and an end. */
export type ContestKind = RawRankingItem['type'];

export type ContestStatus = NonNullable<RankingListAnswer['response']>['status'];

/** A cache of the rankings, to show them offline too. */
interface RankingData {
  /** Unfiltered rankings, with only the rows that are visible at first. */
  boards: Record<RankingKind, RawRanking | null>;
  running: Record<ContestKind, RawRankingItem[] | null>;
}

const initial: RankingData = {
  boards: { member: null, pos: null, store_pos: null, sponsor: null },
  running: { member: null, pos: null },
};

const SEEN_AT_FIRST = 20;

interface Page {
  offset?: number;
  limit?: number;
}

/** The filters of a ranking. */
export interface RankingFilterChoice {
  year: string | null;
  idbrand: number | null;
  /** The month. 0 is January. */
  month: number | null;
  idcategory_store: number | null;
}

interface RankingArgs extends Partial<RankingFilterChoice>, Page {
  type: RankingKind;
  idstore_pos?: number;
  date_start?: string;
  date_end?: string;
}

interface DetailArgs extends Page {
  type: RankingKind;
  item: RawRankingItem;
}

const operation = operations<RankingData>();

/** With any of these arguments, an answer isn't the whole ranking from its top. */
const NARROWING = [
  'offset',
  'year',
  'month',
  'idbrand',
  'idcategory_store',
  'idstore_pos',
  'date_start',
  'date_end',
] as const;

/** Requests a contest by its id or, without one, by its dates and filters. */
function contestBody({ type, item, ...page }: DetailArgs) {
  const { idranking } = item;
  const filters = record(item.filters);
  const { min_quizz } = filters;
  if (idranking && page.offset) return { idranking, ...page };
  // Servers expect the month, even if it is empty.
  if (idranking) return { type, month: null, min_quizz, idranking, ...page };
  return {
    type,
    month: null,
    min_quizz,
    date_start: item.ranking_start_date,
    date_end: item.ranking_end_date,
    ...page,
    idcategory_store: list(filters.idcategory_store).map((entry) => entry.idcategory_store),
    idbrand: list(filters.idbrand).map((entry) => entry.idbrand),
    idsegment: list(filters.idsegment).map((entry) => entry.idsegment),
    idjob_store: list(filters.idjob_store).map((entry) => entry.idjob_store),
    idlesson: list(filters.idlesson).map((entry) => entry.idlesson),
    idquizz: list(filters.idquizz).map((entry) => entry.idquizz),
  };
}

async function getContest({ args, token, post }: RunContext<RankingData, DetailArgs>) {
  const authentification_token = await token();
  const { type: _, item, ...page } = args;
  const { idranking_archive } = item;
  return idranking_archive
    ? post<RankingAnswer>(
        { authentification_token, idranking_archive, ...page },
        '/Rankings/getArchiveV2',
      )
    : post<RankingAnswer>({ authentification_token, ...contestBody(args) });
}

export const ranking = createDomain(
  { data: initial },
  {
    getRanking: operation<RankingArgs, RankingAnswer>({
      type: 'ranking/get',
      route: '/Rankings/getV2',
      mayBeEmpty: true,
      body: ({ month, ...args }) => ({ ...args, month: month == null ? null : month + 1 }),
      apply({ data }, { data: { response }, args }) {
        if (!response || NARROWING.some((name) => args[name] != null)) return {};
        const rankings = list(response.rankings).slice(0, SEEN_AT_FIRST);
        return { data: { boards: { ...data.boards, [args.type]: { ...response, rankings } } } };
      },
    }),

    /** A contest: a ranking with a start and an end, running or archived. */
    getRankingDetail: operation<DetailArgs, RankingAnswer>({
      type: 'ranking/getDetail',
      route: '/Rankings/getV2',
      mayBeEmpty: true,
      run: getContest,
    }),

    getRankingList: operation<
      { type: ContestKind; status?: ContestStatus; limit?: number },
      RankingListAnswer
    >({
      type: 'ranking/getList',
      route: '/Rankings/getListV2',
      mayBeEmpty: true,
      apply({ data }, { data: { response }, args }) {
        if (response?.status !== 'in_progress') return {};
        return { data: { running: { ...data.running, [args.type]: list(response.list) } } };
      },
    }),
  },
);
