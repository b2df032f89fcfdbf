import type { Answer } from '@/records/answer';
import type { RawMember } from '@/records/member';
import { isOn, type Loose, type OnOff, record, type YesNo } from '@/records/values';

export type RawTeamChallenge = {
  idachievement: number;
  title: string;
  description: string;
  picture: string;
  start_date: string;
  end_date: string;
  create_member: { idmember: number; firstname: string; lastname: string };
};

export type TeamChallengeListAnswer = Partial<Answer<RawTeamChallenge[]>>;

export type AllTeamChallengesAnswer = Answer<{
  achievements: (RawTeamChallenge & { code: string; completed: YesNo })[];
}>;

/** What a goal is about. The first three "on": lessons that the manager picks one by one. */
export type RawChallengeScope = {
  filters_lessons: OnOff;
  filters_brands: OnOff;
  filters_categories_stores: OnOff;
  filters_questions: OnOff;
};

/** Lessons picked one by one, one quiz for all, or whatever brands or categories hold. */
export type ChallengeScope = 'trainings' | 'quiz' | 'brands' | 'categories';

/** `isNew`: while a challenge is created, a goal with both brands and categories offers neither. */
export function scopeOf(raw: Loose<RawChallengeScope>, isNew = false): ChallengeScope | null {
  const settings = record(raw);
  const [lessons, brands, categories] = [
    isOn(settings.filters_lessons),
    isOn(settings.filters_brands),
    isOn(settings.filters_categories_stores),
  ];
  if (lessons && brands && categories) return 'trainings';
  if (isOn(settings.filters_questions)) return 'quiz';
  if (isNew && brands && categories) return null;
  if (brands) return 'brands';
  return categories ? 'categories' : null;
}

type Entry = { idlesson: number; title: string; picture: string };

/** A challenge with its ranking. */
export type RawTeamChallengeDetail = {
  settings: RawChallengeScope;
  /** The goal, as shown to the participants. */
  achievement_template: { title: string; description: string };
  /** The lessons of the challenge, with the ids of their products. */
  lessons: (Entry & { idbrand: number | null; products: number[] })[];
  brands: { idbrand: number; brand: string }[];
  categories_stores: { idcategory_store: number; category: string }[];
  quizzes: { idquizz: number; count_question: number }[];
  /** The participants, the best first. */
  ranking: {
    idmember: number;
    lessons_complete: number;
    lessons_available: number;
    /** Average quiz score, out of 10. */
    quizz_average: number;
    quizz_time_sum: number;
  }[];
  members: Pick<
    RawMember,
    'idmember' | 'firstname' | 'lastname' | 'username' | 'type' | 'pos' | 'picture'
  >[];
};

export type TeamChallengeAnswer = Answer<RawTeamChallengeDetail>;

export type RawChallengeQuestion = {
  idquizz_question: number;
  /** Null if the question consists of pictures. */
  question: string | null;
  category: string;
  lesson: string;
};

/** Options for a new challenge. Those after `members` need a goal, and depend on the choices. */
export type RawChallengeBuild = {
  achievements: {
    idachievement: number;
    title: string;
    code: string;
    description: string;
    eligible: YesNo;
  }[];
  members: (RawMember & { eligible: YesNo })[];
  settings?: RawChallengeScope & { min_questions: number; max_questions: number; count: number };
  /** `lessons` is the number of lessons. */
  categories_stores?: { idcategory_store: number; category: string; lessons: number }[];
  brands?: { idbrand: number; brand: string; lessons: number }[];
  lessons?: (Entry & { brand: string; members_completed: number; members_available: number })[];
  questions?: RawChallengeQuestion[];
};

export type ChallengeBuildAnswer = Answer<RawChallengeBuild>;

export type RawChallengeImage = { idachievement_image: number; picture: string };

export type ChallengeImagesAnswer = Partial<Answer<RawChallengeImage[]>>;
