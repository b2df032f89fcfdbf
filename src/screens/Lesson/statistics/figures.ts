import type { LessonDetail } from '@/records/lessonPage';

/** How many in a hundred of the medals won are of this kind. */
export const shareOf = (count: number | undefined, all: number | undefined) =>
  count && all ? Math.round((count / all) * 100) : 0;

/** An average without its decimals; nought counts as none. Some servers write it as a text. */
const rounded = (average: number | string | null | undefined) =>
  Number(average) ? Number(average).toFixed(0) : '-';

/** What is told of a lesson beside its medals. */
export function figuresOf(stats: LessonDetail['stats'] | undefined) {
  const { total, month, current } = stats ?? {};
  const durations = [current, total].map((period) => rounded(period?.quizz.average.duration));
  return {
    score: rounded(total?.quizz.average.score),
    scoreOfMonth: rounded(month?.quizz.average.score),
    durations: durations.join(' / '),
    completed: total?.completed.member ?? 0,
  };
}
