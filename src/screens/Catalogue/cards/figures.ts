interface Counts {
  lessons_available: number;
  lessons_quizz_available?: number;
}

/** Progress in whole percent; 0 if nothing is available. */
export function percentDone(done: number | undefined, available: number | undefined): number {
  if (!done || !available) return 0;
  return Math.min(100, Math.round((100 * done) / available));
}

/** Where a category shows its collections, only lessons with a quiz count. */
export function lessonsOf(category: Counts, byQuiz: boolean): number {
  return (byQuiz ? category.lessons_quizz_available : category.lessons_available) || 0;
}
