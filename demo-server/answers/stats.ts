import type { MedalCode } from '../../src/records/medal.ts';
import type { Period, RawMedalCounts, RawPeriods, RawTrophyWon } from '../../src/records/stats.ts';
import { battleCounts } from '../world/battles.ts';
import { DAY } from '../world/dates.ts';
import { sum } from '../world/progress.ts';
import type { Company, LessonResult, Member } from '../world/types.ts';

export function medalCounts(results: readonly LessonResult[]): RawMedalCounts {
  const count = (code: MedalCode) => results.filter(({ medal }) => medal === code).length;
  const [gold, silver, bronze, none] = [
    count('GOLD'),
    count('SILVER'),
    count('BRONZE'),
    count('NONE'),
  ];
  return {
    medals: gold + silver + bronze,
    medals_gold: gold,
    medals_silver: silver,
    medals_bronze: bronze,
    medals_none: none,
  };
}

/** What members (one, or a shop's team) have achieved since a given time. */
function statsSince(company: Company, members: Member[], since: number) {
  const recent = <T extends { at: number }>(items: T[]) => items.filter(({ at }) => at >= since);
  const gains = members.flatMap((member) => recent(member.gains));
  const results = members.flatMap((member) => recent(member.results));
  const battles = members.map((member) => battleCounts(company, member.idmember, since));
  const average = results.length ? sum(results, ({ score }) => score) / results.length : 0;
  return {
    ...medalCounts(results),
    xp: sum(gains, ({ xp }) => xp),
    coins: sum(gains, ({ coins }) => coins),
    battle: sum(battles, ({ total }) => total),
    battle_win: sum(battles, ({ won }) => won),
    battle_lost: sum(battles, ({ lost }) => lost),
    lesson_available: company.lessons.length * members.length,
    lesson_complete: results.length,
    lesson_average: Math.round(average * 10) / 10,
  };
}

/** `trophies` has another format for members than for shops. */
export function periods<Won extends RawTrophyWon>(
  company: Company,
  members: Member[],
  trophies: Won[],
): RawPeriods<Won> {
  const now = Date.now();
  const since: Record<Period, number> = {
    total: 0,
    month: now - 30 * DAY,
    week: now - 7 * DAY,
    day: now - DAY,
  };
  const { total, month, week, day } = since;
  return {
    total: { ...statsSince(company, members, total), trophies },
    month: { ...statsSince(company, members, month), trophies },
    week: { ...statsSince(company, members, week), trophies },
    day: { ...statsSince(company, members, day), trophies },
  };
}
