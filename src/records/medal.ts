/** "NONE": the quiz was taken without winning a medal. */
export type MedalCode = 'GOLD' | 'SILVER' | 'BRONZE' | 'NONE';

/** A lesson that the member has done. */
export type RawLessonMedal = { idlesson: number; medal: MedalCode };
