import type { Answer } from '@/records/answer';
import type { RawBrand } from '@/records/brand';
import type { RawLesson } from '@/records/lesson';
import type { RawQuiz } from '@/records/quiz';
import type { Period, RawMedalCounts } from '@/records/stats';
import type { RawVideo } from '@/records/video';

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
