import type { Answer } from '@/records/answer';
import { type Brand, brandGenerator, type RawBrand } from '@/records/brand';
import { type Lesson, lessonGenerator, type RawLesson } from '@/records/lesson';
import { type Quiz, quizGenerator, type RawQuiz } from '@/records/quiz';
import { type MedalCounts, medalCounts, type Period, type RawMedalCounts } from '@/records/stats';
import { type Loose, list, record } from '@/records/values';
import { type RawVideo, type VideoItem, videoGenerator } from '@/records/video';

export type RawLessonStats = RawMedalCounts & {
  quizz_score_average: number | null;
  quizz_duration_average: number | null;
  member_complete: number;
  member_pos_complete: number;
};

export type RawLessonStep = ({ type: 'QUIZZ' } & RawQuiz) | ({ type: 'VIDEO' } & RawVideo);

export type RawLessonPage = {
  lesson: RawLesson;
  brand: RawBrand | null;
  steps: RawLessonStep[];
  stats: Record<Period, RawLessonStats>;
  member_stats: RawLessonStats;
};

export type LessonListAnswer = Answer<RawLessonPage[]>;

type LessonStats = {
  medals: MedalCounts;
  quizz: { average: { score: number | null; duration: number | null } };
  /** How many members have done the lesson, in the company and in the member's shop. */
  completed: { member: number; pos: number };
};

/** A lesson with its video and its quiz. */
export type LessonDetail = Omit<Lesson, 'isdisplayable'> & {
  brand: Brand | null;
  quiz: Quiz | null;
  video: VideoItem | null;
  /** The lesson's statistics by period. "current": the member's own. */
  stats: Record<Period | 'current', LessonStats>;
};

function lessonStats(raw: Loose<RawLessonStats>): LessonStats {
  const stats = record(raw);
  return {
    medals: medalCounts(stats),
    quizz: {
      average: { score: stats.quizz_score_average, duration: stats.quizz_duration_average },
    },
    completed: {
      member: Number(stats.member_complete ?? 0),
      pos: Number(stats.member_pos_complete ?? 0),
    },
  };
}

export function lessonDetailGenerator(raw: Loose<RawLessonPage>): LessonDetail {
  const { lesson, brand, steps, stats, member_stats } = record(raw);
  const { idquizz, title, medal, questions } =
    (list(steps).find((step) => step?.type === 'QUIZZ') as Loose<RawQuiz>) ?? {};
  const video = list(steps).find((step) => step?.type === 'VIDEO');
  const { total, month, week, day } = record(stats);
  return {
    ...lessonGenerator(lesson),
    brand: brandGenerator(brand),
    quiz: idquizz ? quizGenerator({ idquizz, title, medal, questions: questions ?? [] }) : null,
    video: video ? videoGenerator(video as Loose<RawVideo>) : null,
    stats: {
      total: lessonStats(total),
      month: lessonStats(month),
      week: lessonStats(week),
      day: lessonStats(day),
      current: lessonStats(member_stats),
    },
  };
}
