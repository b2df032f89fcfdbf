import { lessonIds } from './lessonScope.ts';
import { sum } from './progress.ts';
import type { Company, Member } from './types.ts';

/** A challenge that a manager has set for some colleagues. */
export type TeamChallenge = {
  idachievement: number;
  idgoal: number;
  title: string;
  description: string;
  picture: string;
  from: number;
  until: number;
  idauthor: number;
  idmembers: number[];
  categories: number[];
  brands: number[];
  lessons: number[];
  /** The quiz that all members play; null if the challenge has none. */
  idquizz: number | null;
};

export const isRunning = ({ until }: TeamChallenge, now = Date.now()) => until > now;

/** The challenges that a member has set or takes part in. */
export const challengesOf = ({ teamChallenges }: Company, { idmember }: Member) =>
  teamChallenges.filter(
    ({ idauthor, idmembers }) => idauthor === idmember || idmembers.includes(idmember),
  );

type Try = { score: number; seconds: number };
const totals = (tries: Try[]) => ({
  quizz_average: tries.length
    ? Math.round((10 * sum(tries, ({ score }) => score)) / tries.length) / 10
    : 0,
  quizz_time_sum: sum(tries, ({ seconds }) => seconds),
});

/** Who can enter the ranking. If there is a quiz, the manager may play too. */
export const playersOf = ({ idmembers, idauthor, idquizz }: TeamChallenge) =>
  idquizz === null ? idmembers : [...idmembers, idauthor];

/** Ranking of the members who have taken part so far, best first. */
export function challengeRanking(company: Company, challenge: TeamChallenge) {
  const { idquizz, until } = challenge;
  const players = playersOf(challenge);
  const quiz = company.challengeQuizzes.find((entry) => entry.idquizz === idquizz);
  const lessons = quiz ? new Set<number>() : lessonIds(company, challenge);
  const rows = company.members
    .filter(({ idmember }) => players.includes(idmember))
    .flatMap(({ idmember, results }) => {
      const done = results.filter(
        ({ idlesson, medal, at }) => lessons.has(idlesson) && medal !== 'NONE' && at <= until,
      );
      const runs = quiz?.runs.filter((run) => run.idmember === idmember && run.at <= until);
      const tries = runs ?? done;
      if (!tries.length) return [];
      const lessons_complete = done.length;
      return [{ idmember, lessons_complete, lessons_available: lessons.size, ...totals(tries) }];
    });
  return rows.sort(
    (one, other) =>
      other.lessons_complete - one.lessons_complete ||
      other.quizz_average - one.quizz_average ||
      one.quizz_time_sum - other.quizz_time_sum,
  );
}
