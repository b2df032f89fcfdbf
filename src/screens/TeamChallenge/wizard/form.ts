import type { ChallengeBuild, ChallengeLesson } from '@/records/challengeBuild';
import type { ChallengeScope, RawChallengeImage } from '@/records/teamChallenge';
import type { NewChallenge } from '@/state/challenges/challenges';
import { toggled } from '@/utils/toggled';

/** What a manager has chosen so far. */
export interface ChallengeForm {
  goal: number | null;
  categories: number[];
  brands: number[];
  lessons: ChallengeLesson[];
  /** Available questions. The challenge uses the first `nbQuestions`. */
  questions: ChallengeBuild['questions'];
  nbQuestions: number;
  /** How many days the challenge runs. */
  day: number;
  name: string;
  description: string;
  image: RawChallengeImage | null;
  members: number[];
}

export const emptyForm: ChallengeForm = {
  goal: null,
  categories: [],
  brands: [],
  lessons: [],
  questions: [],
  nbQuestions: 0,
  day: 5,
  name: '',
  description: '',
  image: null,
  members: [],
};

/** Resets the form for another goal, except duration and participants. */
export const withGoal = ({ day, members }: ChallengeForm, goal: number): ChallengeForm => ({
  ...emptyForm,
  day,
  members,
  goal,
});

export type ScopeList = 'categories' | 'brands';

/** Toggles a category or brand. Lessons and questions of the old selection are dropped. */
export function withScope(
  form: ChallengeForm,
  kind: ScopeList,
  id: number,
  scope: ChallengeScope | null,
): ChallengeForm {
  const isExclusive = scope === 'brands' || scope === 'categories';
  const others = isExclusive ? { categories: [], brands: [] } : {};
  const chosen = toggled(form[kind], id);
  return { ...form, ...others, [kind]: chosen, lessons: [], questions: [] };
}

/** Whether the step has all that it asks for. `hasImages`: there are pictures to choose from. */
export function isComplete(
  step: number,
  form: ChallengeForm,
  scope: ChallengeScope | null,
  hasImages = true,
) {
  if (step === 1) return form.goal !== null;
  if (step === 2) {
    if (scope === 'trainings') return form.lessons.length > 0;
    if (scope === 'quiz') return form.questions.length > 0;
    return scope !== null && form.categories.length + form.brands.length > 0;
  }
  if (step === 3) {
    const hasImage = form.image !== null || !hasImages;
    return Boolean(hasImage && form.name.trim() && form.description.trim());
  }
  return step === 4 || form.members.length > 0;
}

export function challengeOf(form: ChallengeForm, goal: number, image?: number): NewChallenge {
  return {
    idachievement: goal,
    idcategory_store: form.categories,
    idbrand: form.brands,
    idlesson: form.lessons.map(({ id }) => id),
    idmember: form.members,
    title: form.name,
    description: form.description,
    duration: form.day,
    idachievement_picture: image,
    idquizz_question: form.questions
      .slice(0, form.nbQuestions)
      .map(({ idquizz_question }) => idquizz_question),
  };
}
