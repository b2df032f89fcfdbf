import { createSelector, weakMapMemoize } from 'reselect';
import { type Brand, brandGenerator, type RawBrand } from '@/records/brand';
import { documentsGenerator } from '@/records/documents';
import { type Job, jobGenerator, type RawJob } from '@/records/job';
import { type Label, labelGenerator, type RawLabel } from '@/records/label';
import { type Lesson, lessonGenerator, type RawLesson } from '@/records/lesson';
import { type Level, levelGenerator, type RawLevel } from '@/records/level';
import { othersGenerator } from '@/records/others';
import { type Promotion, promotionGenerator, type RawPromo } from '@/records/promo';
import type { Rule } from '@/records/rules';
import { type RawTrophy, type Trophy, trophyGenerator } from '@/records/trophy';
import { list } from '@/records/values';
import { settingsOf, wordsOf } from './companyView';
import type { LaunchData } from './data';

/** Maps each entry only when it has changed, so that rows aren't re-rendered needlessly. */
function listOf<Raw extends object, View, More extends unknown[] = []>(
  generator: (raw: Raw, ...more: More) => View | null,
) {
  const view = weakMapMemoize(generator);
  return weakMapMemoize((entries: readonly Raw[] | null, ...more: More): View[] | null =>
    entries ? list(entries.map((raw) => view(raw, ...more))) : null,
  );
}

const brandsOf = listOf<RawBrand, Brand>(brandGenerator);
const jobsOf = listOf<RawJob, Job>(jobGenerator);
const lessonsOf = listOf<RawLesson, Lesson, [rules?: readonly Rule[]]>(lessonGenerator);
const levelsOf = listOf<RawLevel, Level>(levelGenerator);
const trophiesOf = listOf<RawTrophy, Trophy>(trophyGenerator);
const labelsOf = listOf<RawLabel, Label>(labelGenerator);
const promotionsOf = listOf<RawPromo, Promotion>(promotionGenerator);
const othersOf = weakMapMemoize(othersGenerator);
const documentsOf = weakMapMemoize(documentsGenerator);

const noRules: never[] = [];

/** The launch data for screens. Each getter maps its part when it is first read. */
export const launchView = createSelector([(raw: LaunchData) => raw], (raw) => ({
  store: raw.store,
  code_store: raw.code_store,
  timestamp: raw.timestamp,
  /** The member's language. */
  lang: raw.member?.profile?.language ?? null,
  /** The languages that the company offers. */
  language: list(raw.languages),
  settings_globals: raw.settings_globals,
  language_settings_data: raw.language_settings,
  /** What the member has won, by lesson. */
  medals: list(raw.member?.lessons),
  member: { ...raw.member, rules: raw.member?.rules ?? noRules },
  categories: raw.categories,
  waitingBattlesCount: raw.waitingBattlesCount,
  get settings() {
    return settingsOf(raw.settings);
  },
  get language_settings() {
    return wordsOf(raw.language_settings);
  },
  get brands() {
    return brandsOf(raw.brands);
  },
  get jobs() {
    return jobsOf(raw.jobs);
  },
  get lessons() {
    return lessonsOf(raw.lessons, raw.member?.rules);
  },
  get levels() {
    return levelsOf(raw.levels);
  },
  get trophies() {
    return trophiesOf(raw.trophies);
  },
  get labels() {
    return labelsOf(raw.labels);
  },
  get promotions() {
    return promotionsOf(raw.promo);
  },
  get others() {
    return raw.others && othersOf(raw.others);
  },
  get documents() {
    return raw.store && documentsOf(raw.store, raw.cgu);
  },
}));
