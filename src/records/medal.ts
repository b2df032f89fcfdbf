import { type Loose, list } from '@/records/values';

/** "NONE": the quiz was taken without winning a medal. */
export type MedalCode = 'GOLD' | 'SILVER' | 'BRONZE' | 'NONE';

/** A lesson that the member has done. */
export type RawLessonMedal = { idlesson: number; medal: MedalCode };

export type LessonMedal = { id: number; medal: MedalCode };

/** The member's medals of one lesson, at most one as a rule. */
export function medalsGenerator(
  idlesson: number | null | undefined,
  lessons: Loose<RawLessonMedal[]>,
): LessonMedal[] {
  if (!idlesson) return [];
  return list(lessons)
    .filter((lesson) => lesson.idlesson === idlesson)
    .map(({ medal }) => ({ id: idlesson, medal }));
}
