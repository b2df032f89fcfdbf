import { type LessonScope, lessonIds, within } from './lessonScope.ts';
import { sum } from './progress.ts';
import { type Row, rank } from './ranks.ts';
import { takesPart } from './standings.ts';
import type { Company, Gain, Member, Shop } from './types.ts';

/** Filters of a ranking. Without any, it counts all points. */
export type Scope = LessonScope & {
  from?: number;
  until?: number;
  year?: number;
  /** The month, from 1 to 12. Without a year, that month of every year. */
  month?: number;
  jobs?: readonly number[];
  /** Only members of this shop. */
  shop?: number;
  /** Only members with at least this many medals. */
  medals?: number;
};

function counter(company: Company, scope: Scope): (gain: Gain) => boolean {
  const { from = 0, until = Number.POSITIVE_INFINITY, year, month } = scope;
  const { categories, brands, lessons: chosen } = scope;
  const isNarrow = [categories, brands, chosen].some((ids) => ids?.length);
  const lessons = isNarrow && lessonIds(company, scope);
  const isInCalendar = (date: Date) =>
    (!year || date.getFullYear() === year) && (!month || date.getMonth() + 1 === month);
  return ({ at, idlesson = 0 }) =>
    at >= from &&
    at < until &&
    (!lessons || lessons.has(idlesson)) &&
    (!(year || month) || isInCalendar(new Date(at)));
}

export function rankMembers(company: Company, scope: Scope): Row<Member>[] {
  const counts = counter(company, scope);
  const players = company.members
    .filter(takesPart)
    .filter(({ idstore_pos, idjob_store }) =>
      scope.shop ? idstore_pos === scope.shop : within(scope.jobs, idjob_store),
    );
  return rank(players, ({ gains }) => {
    const counted = gains.filter(counts);
    const medals = counted.filter(({ idlesson, xp }) => idlesson && xp > 0).length;
    const points = sum(counted, ({ xp }) => xp);
    return medals < (scope.medals ?? 0) ? 0 : Math.max(0, points);
  });
}

/** The sum of the members' points, if at least two of them have any. */
export function rankShops(company: Company, scope: Scope): Row<Shop>[] {
  const teams = Map.groupBy(rankMembers(company, scope), ({ who }) => who.idstore_pos);
  return rank(company.shops, ({ idstore_pos }) => {
    const team = teams.get(idstore_pos) ?? [];
    const scorers = team.filter(({ points }) => points > 0);
    return scorers.length < 2 ? 0 : sum(scorers, ({ points }) => points);
  });
}

/** Ranks members by the number of colleagues whom they have invited. */
export function rankSponsors({ members }: Company): Row<Member>[] {
  const brought = Map.groupBy(members, ({ sponsor }) => sponsor);
  return rank(members.filter(takesPart), ({ idmember }) => brought.get(idmember)?.length ?? 0);
}
