import type { YesNo } from '@/records/values';

export type RawLesson = {
  idlesson: number;
  title: string;
  picture: string;
  status: 'on' | 'off' | 'in_progress';
  lesson_likes: number;
  lesson_is_like: YesNo;
};
