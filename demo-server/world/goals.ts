/*
 * Lists the goals that a team challenge can have and finds one by its id. Each goal pairs its
 * texts with a scope, a set of "on" and "off" switches that `scope` fills in from a short list of
 * names.
 */
import type { RawChallengeScope } from '../../src/records/teamChallenge.ts';

/** What a team challenge can be about. */
export type Goal = {
  idachievement: number;
  code: string;
  title: string;
  description: string;
  scope: RawChallengeScope;
};

/**
 * The names without their `filters_` prefix, so a misspelt one fails to compile.
 */
type Switch = 'lessons' | 'brands' | 'categories_stores' | 'questions';

/**
 * Writes out all four switches, also those that are off: `scope('questions')` gives "on" for
 * `filters_questions` and "off" for the other three.
 */
const scope = (...on: Switch[]): RawChallengeScope => ({
  filters_lessons: on.includes('lessons') ? 'on' : 'off',
  filters_brands: on.includes('brands') ? 'on' : 'off',
  filters_categories_stores: on.includes('categories_stores') ? 'on' : 'off',
  filters_questions: on.includes('questions') ? 'on' : 'off',
});

export const GOALS: Goal[] = [
  {
    idachievement: 1,
    code: 'lessons',
    title: 'Learn a few lessons together',
    description: 'Win a medal in each of these lessons before the time is over.',
    scope: scope('lessons', 'brands', 'categories_stores'),
  },
  {
    idachievement: 2,
    code: 'quizz',
    title: 'Play one mega quiz',
    description: 'Everybody gets the same questions. The best average leads.',
    scope: scope('questions'),
  },
  {
    idachievement: 3,
    code: 'brands',
    title: 'Know a brand by heart',
    description: 'Win medals in all lessons of these brands.',
    scope: scope('brands'),
  },
  {
    idachievement: 4,
    code: 'categories',
    title: 'Own a department',
    description: 'Win medals in all lessons of these categories.',
    scope: scope('categories_stores'),
  },
  {
    idachievement: 5,
    code: 'lessons_questions',
    title: 'Prepare for the season',
    description: 'Win a medal in each of these lessons: customers will ask.',
    scope: scope('lessons', 'brands', 'categories_stores', 'questions'),
  },
];

/**
 * Gives `undefined` for a missing or unknown id, so callers have to handle that case.
 */
export const goalOf = (idachievement: number | null | undefined) =>
  GOALS.find((goal) => goal.idachievement === idachievement);
