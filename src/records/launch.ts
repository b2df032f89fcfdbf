import type { Answer } from '@/records/answer';
import type { RawBrand } from '@/records/brand';
import type { RawCategories } from '@/records/category';
import type { RawTerms } from '@/records/documents';
import type { RawJob } from '@/records/job';
import type { RawKeyPoints } from '@/records/keyPoints';
import type { RawLabel } from '@/records/label';
import type { RawDictionary, RawLanguage } from '@/records/language';
import type { RawLesson } from '@/records/lesson';
import type { RawLevel } from '@/records/level';
import type { RawLessonMedal } from '@/records/medal';
import type { RawMember } from '@/records/member';
import type { RawOtherGroup } from '@/records/others';
import type { RawLaunchProduct } from '@/records/product';
import type { RawPromo } from '@/records/promo';
import type { RawBattleRewards } from '@/records/rewards';
import type { Rule } from '@/records/rules';
import type { RawSettings } from '@/records/settings/raw';
import type { RawStore } from '@/records/store';
import type { RawTrophy } from '@/records/trophy';
import type { OnOff } from '@/records/values';

/** The pushes that a member can switch off, in the order in which the server expects them. */
export const PREFERENCES = [
  'notif_lesson_new',
  'notif_product_new',
  'notif_battle',
  'notif_battle_result',
  'notif_live_comming',
  'notif_live',
  'notif_trophy',
  'notif_trainer_quiz',
  'notif_challenge_month',
  'notif_challenge_pos',
  'notif_challenge_day',
] as const;

export type NotificationPreference = (typeof PREFERENCES)[number];

export type RawLaunchMember = {
  profile: RawMember & { language: string; phone: string | null };
  /** All lessons done, at every launch: one that is missing loses its medal. */
  lessons: RawLessonMedal[];
  todo: { lessons: { idlesson: number }[] };
  rules: Rule[];
  cgu: RawTerms;
  notifications: Record<NotificationPreference, OnOff>;
};

/**
 * All that the app needs to open. If the request has a `last_update`, the answer has only changed
 * brands, jobs, lessons, levels, trophies, labels and products; removed ones are "off".
 */
export type RawLaunch = {
  timestamp: number;
  store: RawStore;
  member: RawLaunchMember;
  brands: (RawBrand & { status: OnOff })[];
  jobs: RawJob[];
  lessons: RawLesson[];
  levels: RawLevel[];
  trophies: RawTrophy[];
  labels: RawLabel[];
  products: RawLaunchProduct[];
  promo: RawPromo[];
  categories: RawCategories;
  settings: RawSettings;
  settings_globals: RawBattleRewards;
  language_settings: RawDictionary;
  languages: RawLanguage[];
  others: RawOtherGroup[];
};

export type LaunchAnswer = Answer<RawLaunch> & {
  timestamp: number;
  member_key_points: RawKeyPoints;
};
