import { isDisplayable, type Rule } from '@/records/rules';
import { isYes, type Loose, record, type YesNo } from '@/records/values';

export type RawLesson = {
  idlesson: number;
  title: string;
  picture: string;
  status: 'on' | 'off' | 'in_progress';
  lesson_likes: number;
  lesson_is_like: YesNo;
};

export type Lesson = {
  id: number;
  name: string;
  illustration: string;
  status: RawLesson['status'];
  lesson_likes: number;
  lesson_is_like: boolean;
  isdisplayable: boolean;
};

export function lessonGenerator(raw: Loose<RawLesson>, rules?: readonly Rule[] | null): Lesson {
  const lesson = record(raw);
  return {
    id: lesson.idlesson,
    name: lesson.title,
    illustration: lesson.picture,
    status: lesson.status,
    lesson_likes: lesson.lesson_likes,
    lesson_is_like: isYes(lesson.lesson_is_like),
    isdisplayable: isDisplayable(lesson.status, rules, 'LESSONS_IN_PROGRESS'),
  };
}
