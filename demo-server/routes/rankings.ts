/*
 * Serves the permanent rankings and the contests, which share one answer format. A request is
 * turned into a scope of dates, shop and filters, from which rankingBoard makes the requested
 * page; answer then adds the period and the filters. Contests bring their own type and scope, so
 * contestBoard serves them both for the general route and for the archive.
 */
import type { RankingKind, RawRanking } from '../../src/records/ranking.ts';
import { rankingBoard, rawRankingItem } from '../answers/ranking.ts';
import { date, integer, integerOrList, oneOf, optional, orEmpty } from '../http/fields.ts';
import { type Page, pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { isOver, scopeOf } from '../world/contests.ts';
import { DAY } from '../world/dates.ts';
import { quizOf } from '../world/lessonParts.ts';
import type { Scope } from '../world/rankings.ts';
import type { Company, Member } from '../world/types.ts';

type Filters = RawRanking['filters'];

/**
 * The filters of an answer without any. contestBoard also starts from it and replaces just the
 * categories.
 */
const NO_FILTERS: Filters = { idcategory_store: null, idbrand: null, year: null, month: null };

/** Periods of the permanent rankings. They end now, so that Monday's list isn't empty. */
const PERIODS: Record<RankingKind, { period_type: RawRanking['period_type']; days: number }> = {
  member: { period_type: 'year', days: Number.POSITIVE_INFINITY },
  pos: { period_type: 'month', days: 30 },
  store_pos: { period_type: 'week', days: 7 },
  sponsor: { period_type: 'year', days: Number.POSITIVE_INFINITY },
};

const ids = optional(integerOrList);
const maybe = optional(orEmpty(integer));

/**
 * The filters are sent twice, spread beside the board's fields and again under filters.
 */
const answer = (
  board: ReturnType<typeof rankingBoard>,
  period_type: RawRanking['period_type'],
  filters = NO_FILTERS,
): { response: RawRanking } => ({ response: { ...board, period_type, ...filters, filters } });

/**
 * Finds the contest by its id alone and doesn't ask whether it is over, so running and archived
 * contests both work here.
 */
function contestBoard(company: Company, member: Member, idcontest: number, page: Page) {
  const contest = company.contests.find((entry) => entry.idcontest === idcontest);
  if (!contest) throw new Refusal('KO-RANKING-UNKNOWN');
  const { type, categories } = contest;
  // isOpen comes after the spread, so it is false whatever scopeOf returns.
  const scope = { ...scopeOf(contest), isOpen: false };
  // A contest without categories reports null instead of an empty list, as an unfiltered ranking
  // does.
  const idcategory_store = categories.length ? categories : null;
  const board = rankingBoard(company, member, type, scope, page);
  return answer(board, null, { ...NO_FILTERS, idcategory_store });
}

/** Whether the ranking has no filter. */
const isEmpty = (scope: Scope) =>
  Object.values(scope).every((value) => !value || (Array.isArray(value) && !value.length));

export const rankingRoutes: Route[] = [
  memberRoute(
    '/Rankings/getV2',
    {
      ...pageFields,
      type: optional(oneOf('member', 'pos', 'store_pos', 'sponsor')),
      idstore_pos: maybe,
      year: maybe,
      month: maybe,
      idbrand: ids,
      idcategory_store: ids,
      idsegment: ids,
      idjob_store: ids,
      idlesson: ids,
      idquizz: ids,
      date_start: optional(orEmpty(date)),
      date_end: optional(orEmpty(date)),
      min_quizz: maybe,
      idranking: maybe,
    },
    (body, { company, member }) => {
      const { type = 'member', idranking, year, month, idcategory_store, idbrand } = body;
      const page = pageOf(body);
      // An idranking decides everything but the page: the type and filters sent with it aren't
      // used, since the contest has its own.
      if (idranking) return contestBoard(company, member, idranking, page);
      // Quiz ids are translated to the lessons they belong to. Without idquizz, includes isn't
      // called and no lesson is kept.
      const quizzes = company.lessons.filter((lesson) =>
        body.idquizz?.includes(quizOf(lesson.idlesson)),
      );
      // Null values become undefined here. The lessons named directly and those found through
      // quizzes form one list, which is empty when neither was sent.
      const wanted: Scope = {
        year: year ?? undefined,
        month: month ?? undefined,
        categories: idcategory_store,
        brands: idbrand,
        jobs: body.idjob_store,
        lessons: [...(body.idlesson ?? []), ...quizzes.map(({ idlesson }) => idlesson)],
        from: body.date_start ?? undefined,
        until: body.date_end ?? undefined,
        medals: body.min_quizz ?? undefined,
      };
      const { period_type, days } = PERIODS[type];
      // Any year, month, start or end replaces the default period as a whole. With just a year,
      // from stays undefined.
      const hasDates = Boolean(year || month || wanted.from || wanted.until);
      // For store_pos this is seven days ago. For member and sponsor, subtracting infinite days
      // gives minus infinity, so no date is too early.
      const from = hasDates ? wanted.from : Date.now() - days * DAY;
      const shop = body.idstore_pos ?? undefined;
      // isEmpty looks at wanted and not at the finished scope, because the default start would
      // count as a filter. A request for one shop without other filters is therefore still open.
      const scope = { ...wanted, from, shop, isOpen: isEmpty(wanted) };
      return answer(
        rankingBoard(company, member, type, scope, page),
        hasDates ? null : period_type,
        {
          idcategory_store: idcategory_store?.length ? idcategory_store : null,
          idbrand: idbrand?.length ? idbrand : null,
          year: year ? String(year) : null,
          month: month ?? null,
        },
      );
    },
  ),
  memberRoute(
    '/Rankings/getListV2',
    {
      ...pageFields,
      type: oneOf('member', 'pos', 'store_pos'),
      status: optional(oneOf('in_progress', 'archived')),
    },
    ({ type, status = 'in_progress', ...wanted }, { company }) => {
      const { offset, limit } = pageOf(wanted);
      // Both sides are booleans: archived keeps the contests that are over, and in_progress keeps
      // the others.
      const found = company.contests.filter(
        (contest) => contest.type === type && isOver(contest) === (status === 'archived'),
      );
      const list = found.slice(offset, offset + limit).map(rawRankingItem);
      return { response: { status, list } };
    },
  ),
  memberRoute(
    '/Rankings/getArchiveV2',
    { ...pageFields, idranking_archive: integer },
    ({ idranking_archive, ...wanted }, { company, member }) =>
      contestBoard(company, member, idranking_archive, pageOf(wanted)),
  ),
];
