/*
 * Builds a lesson's page: the lesson, its brand, its steps and its statistics. The results of all
 * members are gathered once, each with its member, and then filtered by time or by viewer before
 * lessonStats sums them up. The same function therefore gives the figures of the company and those
 * of the viewer.
 */
import type { RawLessonPage, RawLessonStats, RawLessonStep } from '../../src/records/lessonPage.ts';
import type { Period } from '../../src/records/stats.ts';
import { DAY } from '../world/dates.ts';
import { quizOf } from '../world/lessonParts.ts';
import { sum } from '../world/progress.ts';
import type { Company, Lesson, LessonResult, Member } from '../world/types.ts';
import { rawBrand, rawLesson } from './products.ts';
import { medalCounts } from './stats.ts';
import { rawVideo } from './video.ts';

type Result = LessonResult & { member: Member };

function lessonStats(results: readonly Result[], { idstore_pos }: Member): RawLessonStats {
  // Rounds to one decimal by way of tenths: scores 80, 85 and 85 give 833 tenths, so 83.3. Without
  // results it is null, which differs from an average of 0.
  const average = (value: (result: Result) => number) =>
    results.length ? Math.round((10 * sum(results, value)) / results.length) / 10 : null;
  // Tries without a medal count in the averages above but not as completed.
  const done = results.filter(({ medal }) => medal !== 'NONE');
  return {
    ...medalCounts(results),
    quizz_score_average: average(({ score }) => score),
    quizz_duration_average: average(({ seconds }) => seconds),
    member_complete: done.length,
    member_pos_complete: done.filter(({ member }) => member.idstore_pos === idstore_pos).length,
  };
}

function steps(lesson: Lesson, viewer: Member): RawLessonStep[] {
  const { idlesson, title } = lesson;
  const video = rawVideo(lesson, viewer);
  // The viewer's own medal; a lesson not yet tried looks the same as one tried without a medal.
  const medal = viewer.results.find((entry) => entry.idlesson === idlesson)?.medal ?? 'NONE';
  return [
    ...(video ? [{ type: 'VIDEO' as const, ...video }] : []),
    { type: 'QUIZZ', idquizz: quizOf(idlesson), title, medal, questions: [] },
  ];
}

export function rawLessonPage(company: Company, lesson: Lesson, viewer: Member): RawLessonPage {
  const { idlesson, idproduct } = lesson;
  const product = company.products.find((entry) => entry.idproduct === idproduct);
  const brand = company.brands.find((entry) => entry.idbrand === product?.idbrand);
  // A result does not name its member, so the member is added here for the shop's count and the
  // viewer's own figures.
  const results = company.members.flatMap((member) =>
    member.results
      .filter((result) => result.idlesson === idlesson)
      .map((result) => ({ ...result, member })),
  );
  // Read once, so that all periods end at the same moment.
  const now = Date.now();
  // Infinity puts the limit for `total` at minus infinity, which lets every result through without
  // a special case.
  const days: Record<Period, number> = { total: Infinity, month: 30, week: 7, day: 1 };
  const since = (period: Period) =>
    lessonStats(
      results.filter(({ at }) => at >= now - days[period] * DAY),
      viewer,
    );
  // The viewer's figures compare members by identity, so `viewer` must be the object from
  // company.members; a copy would match no result.
  return {
    lesson: rawLesson(lesson, product, viewer),
    brand: brand ? rawBrand(brand) : null,
    steps: steps(lesson, viewer),
    stats: { total: since('total'), month: since('month'), week: since('week'), day: since('day') },
    member_stats: lessonStats(
      results.filter(({ member }) => member === viewer),
      viewer,
    ),
  };
}
