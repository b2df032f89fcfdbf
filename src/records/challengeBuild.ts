import { type User, userGenerator } from '@/records/member';
import type { RawChallengeBuild } from '@/records/teamChallenge';
import { list } from '@/records/values';

/** A category or a brand that a challenge may be about, with the number of its lessons. */
export type ScopeOption = { id: number; title: string; lessons: number };

/** A lesson that a challenge may ask for, and how many of the team have done it already. */
export type ChallengeLesson = {
  id: number;
  title: string;
  brand: string;
  picture: string;
  done: number;
  team: number;
};

export type ChallengeBuild = {
  settings: RawChallengeBuild['settings'] | null;
  categories: ScopeOption[];
  brands: ScopeOption[];
  lessons: ChallengeLesson[];
  members: User[];
  questions: NonNullable<RawChallengeBuild['questions']>;
};

export function challengeBuildGenerator(raw: RawChallengeBuild): ChallengeBuild {
  return {
    settings: raw.settings ?? null,
    categories: list(raw.categories_stores).map(({ idcategory_store, category, lessons }) => ({
      id: idcategory_store,
      title: category,
      lessons: lessons ?? 0,
    })),
    brands: list(raw.brands).map(({ idbrand, brand, lessons }) => ({
      id: idbrand,
      title: brand,
      lessons: lessons ?? 0,
    })),
    lessons: list(raw.lessons).map((lesson) => ({
      id: lesson.idlesson,
      title: lesson.title,
      brand: lesson.brand,
      picture: lesson.picture,
      done: lesson.members_completed ?? 0,
      team: lesson.members_available ?? 0,
    })),
    members: list(raw.members).map(userGenerator),
    questions: list(raw.questions),
  };
}
