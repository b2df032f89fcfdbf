import type { LessonDetail } from '@/records/lessonPage';

/** Percentage of the medals won that are of one kind. */
export const shareOf = (count: number | undefined, all: number | undefined) =>
  count && all ? Math.round((count / all) * 100) : 0;

/** An average without decimals; 0 counts as missing. Some servers send it as a string. */
const rounded = (average: number | string | null | undefined) =>
  Number(average) ? Number(average).toFixed(0) : '-';

/** A lesson's statistics, except its medals. */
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
