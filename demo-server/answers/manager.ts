/*
 * Builds a manager's statistics for a team. The two headline figures come with their values of one
 * period earlier, a series shows the completion rate month by month, and each member gets a row.
 * The rates look at everything completed up to a moment, while the quiz averages look only at the
 * results between two moments.
 */
import { startOfMonth } from 'date-fns/startOfMonth';
import { subMonths } from 'date-fns/subMonths';
import type { ManagerStatsAnswer, RawTeamMember } from '../../src/records/managerStats.ts';
import { DAY, dateText } from '../world/dates.ts';
import { medalFor, sum } from '../world/progress.ts';
import type { Company, Member } from '../world/types.ts';
import { groupsOf, lessonsIn } from './groups.ts';

const PERIOD = 90 * DAY;
const MONTHS = 15;

/**
 * An empty list gives 0 rather than a division by zero; percent does the same for a whole of 0.
 */
const average = (values: number[]) =>
  values.length ? sum(values, (value) => value) / values.length : 0;
const percent = (part: number, whole: number) => (whole ? (100 * part) / whole : 0);

/** Percentage of all lessons that the team had completed at a given time. */
function lessonsRate({ lessons }: Company, team: Member[], at: number): number {
  // Counts pairs of member and completed lesson. Four members and ten lessons make 40 pairs, so
  // ten completions give 25 percent.
  const done = sum(
    team,
    ({ results }) => results.filter((result) => result.medal !== 'NONE' && result.at <= at).length,
  );
  return Math.round(percent(done, lessons.length * team.length));
}

function quizAverage(team: Member[], from: number, until: number): number {
  const results = team.flatMap((member) => member.results);
  // The start is excluded and the end included, so a result exactly between two neighbouring
  // periods counts only in the earlier one. Results without a medal count too.
  const scores = results.filter(({ at }) => at > from && at <= until).map(({ score }) => score);
  return Math.round(10 * average(scores)) / 10;
}

function teamMember(company: Company, member: Member): RawTeamMember {
  const { idmember, idstore_pos, firstname, lastname, picture, type, results } = member;
  const categories = groupsOf(company).products.map((group) => {
    // A set keeps a lesson shared by several products from counting twice in the whole.
    const lessons = new Set(lessonsIn(group));
    const done = results.filter(({ idlesson, medal }) => lessons.has(idlesson) && medal !== 'NONE');
    // The medal rests on the average score of the completed lessons alone, and the rate on how
    // many there are. The rate is not rounded: one lesson of three gives 33.33 and so on.
    return {
      category: group.name,
      medal: medalFor(Math.round(average(done.map(({ score }) => score)))),
      formation_rate: percent(done.length, lessons.size),
    };
  });
  // Categories are worked out for every member but sent only for the type `public`; others get an
  // empty list.
  return {
    ...{ idmember, idstore_pos, firstname, lastname, picture, type },
    manager_can_like: type === 'anonymous' ? 'no' : 'yes',
    manager_like: member.managerLike,
    categories_stores: type === 'public' ? categories : [],
  };
}

export function rawManagerStats(company: Company, team: Member[]): ManagerStatsAnswer {
  const now = Date.now();
  const start = now - PERIOD;
  // Oldest first: index 0 is the start of the month 14 months ago and index 14 that of the current
  // month. The series below needs this order, as it takes the next entry as a month's end and
  // `now` for the last.
  const months = Array.from({ length: MONTHS }, (_, index) =>
    startOfMonth(subMonths(now, MONTHS - 1 - index)).getTime(),
  );
  return {
    metadata: { start_date: dateText(start) },
    response: {
      pos: {
        lessons_rate: lessonsRate(company, team, now),
        lessons_rate_last_period: lessonsRate(company, team, start),
        average_quizz: quizAverage(team, start, now),
        average_quizz_last_period: quizAverage(team, start - PERIOD, start),
      },
      // Each month shows the lessons completed by its end.
      pos_formation_rate: months.map((month, index) => ({
        date: dateText(month),
        formation_rate: lessonsRate(company, team, months[index + 1] ?? now),
      })),
      members: team.map((member) => teamMember(company, member)),
    },
  };
}
