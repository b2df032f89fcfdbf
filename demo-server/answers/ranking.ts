import type { RankingKind, RawRanking, RawRankingItem } from '../../src/records/ranking.ts';
import type { Page } from '../http/paging.ts';
import { type Contest, isOver } from '../world/contests.ts';
import { dateText } from '../world/dates.ts';
import { rankMembers, rankShops, rankSponsors, type Scope } from '../world/rankings.ts';
import type { Row } from '../world/ranks.ts';
import { standings, takesPart } from '../world/standings.ts';
import type { Company, Member, Shop } from '../world/types.ts';
import { rankedMember } from './member.ts';
import { rawPos } from './pos.ts';

type RawRow = NonNullable<RawRanking['current']>;

function board<T>(
  rows: Row<T>[],
  own: T | undefined,
  raw: (who: T, points: number) => RawRow,
  { offset, limit }: Page,
) {
  const place = rows.find(({ who }) => who === own);
  const points = place?.points ?? 0;
  return {
    total: rows.length,
    ranking: place?.rank ?? 0,
    ranking_xp: points,
    ranking_count: points,
    current: own ? raw(own, points) : null,
    rankings: rows
      .slice(offset, offset + limit)
      .map((row) => ({ ...raw(row.who, row.points), rank: row.rank })),
    offset,
    limit,
  };
}

const scored = <T>(rows: Row<T>[]) => rows.filter(({ points }) => points > 0);

/** `isOpen`: a ranking without filters, which also lists members and shops without points. */
export function rankingBoard(
  company: Company,
  viewer: Member,
  kind: RankingKind,
  { isOpen, ...scope }: Scope & { isOpen: boolean },
  page: Page,
) {
  const table = standings(company);
  const listed = isOpen ? <T>(rows: Row<T>[]) => rows : scored;
  if (kind === 'pos') {
    const raw = (shop: Shop, points: number) => ({
      ...rawPos(company, shop, table),
      rank_xp: points,
    });
    const own = company.shops.find(({ idstore_pos }) => idstore_pos === viewer.idstore_pos);
    return board(listed(rankShops(company, scope)), own, raw, page);
  }
  const own = takesPart(viewer) ? viewer : undefined;
  const raw = (who: Member) => rankedMember(company, who, viewer, table);
  if (kind === 'sponsor') {
    const counted = (who: Member, count: number) => ({ ...raw(who), rank_count: count, count });
    return board(scored(rankSponsors(company)), own, counted, page);
  }
  const shop = kind === 'store_pos' ? (scope.shop ?? viewer.idstore_pos) : undefined;
  const rows = listed(rankMembers(company, { ...scope, shop }));
  return board(rows, own, (who, points) => ({ ...raw(who), rank_xp: points }), page);
}

export function rawRankingItem(contest: Contest): RawRankingItem {
  const { idcontest, from, until, categories, medals } = contest;
  const [start_date, end_date] = [dateText(from), dateText(until)];
  return {
    ...(isOver(contest) ? { idranking_archive: idcontest } : { idranking: idcontest }),
    idachievement: idcontest,
    type: contest.type,
    title: contest.title,
    picture_miniature: contest.picture,
    picture_banner: contest.poster,
    ranking_start_date: start_date,
    ranking_end_date: end_date,
    start_date,
    end_date,
    filters: {
      idcategory_store: categories.map((idcategory_store) => ({ idcategory_store })),
      idbrand: [],
      idjob_store: [],
      idsegment: [],
      idlesson: [],
      idquizz: [],
      min_quizz: medals,
    },
  };
}
