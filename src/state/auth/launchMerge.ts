import { brandGenerator } from '@/records/brand';
import { documentsGenerator } from '@/records/documents';
import { jobGenerator } from '@/records/job';
import { labelGenerator } from '@/records/label';
import { languageSettingsGenerator } from '@/records/language';
import type { LaunchAnswer, RawLaunch } from '@/records/launch';
import { lessonGenerator, lessonUnderRules } from '@/records/lesson';
import { levelGenerator } from '@/records/level';
import { othersGenerator } from '@/records/others';
import { promotionGenerator } from '@/records/promo';
import { settingsGenerator } from '@/records/settings/storeSettings';
import { trophyGenerator } from '@/records/trophy';
import { recordError } from '@/services/crashReports';
import type { Changes, SliceOf } from '@/state/framework/operation';
import type { AuthData, LaunchData } from './data';

interface ListRules<Raw, View> {
  id(raw: Raw): number;
  view(raw: Raw): View | null;
  isActive?(raw: Raw): boolean;
}

type Entry = { status?: string };

/**
 * Folds the answer's entries into the held ones: an active one replaces its former self or comes
 * last, any other goes. An answer without entries has nothing to say.
 */
function mergeList<Raw extends Entry, View extends { id: number }>(
  held: readonly View[] | null,
  answer: readonly Raw[] | undefined,
  { id, view, isActive = ({ status }) => status === 'on' }: ListRules<NoInfer<Raw>, NoInfer<View>>,
): View[] | null {
  if (!answer?.length) return held as View[] | null;
  const merged = new Map(held?.map((entry) => [entry.id, entry]));
  for (const raw of answer) {
    const active = isActive(raw) ? view(raw) : null;
    if (active) merged.set(id(raw), active);
    else merged.delete(id(raw));
  }
  return [...merged.values()];
}

function mergeRecord<T extends object>(held: T | null, answer: T | undefined): T | null {
  return answer && Object.keys(answer).length > 0 ? { ...held, ...answer } : held;
}

function mergeLists(held: LaunchData, response: RawLaunch, rules: LaunchData['member']['rules']) {
  const isShown = ({ status }: Entry) => status === 'on' || status === 'in_progress';
  const lessons = mergeList(held.lessons, response.lessons, {
    id: (raw) => raw.idlesson,
    view: (raw) => lessonGenerator(raw, rules),
    isActive: isShown,
  });
  return {
    brands: mergeList(held.brands, response.brands, {
      id: (raw) => raw.idbrand,
      view: brandGenerator,
    }),
    jobs: mergeList(held.jobs, response.jobs, {
      id: (raw) => raw.idjob_store,
      view: jobGenerator,
      isActive: ({ status, visible }) => status === 'on' && visible === 'on',
    }),
    lessons: lessons?.map((lesson) => lessonUnderRules(lesson, rules)) ?? null,
    levels: mergeList(held.levels, response.levels, {
      id: (raw) => raw.idmember_level,
      view: levelGenerator,
    }),
    trophies:
      mergeList(held.trophies, response.trophies, {
        id: (raw) => raw.idtrophy,
        view: trophyGenerator,
      }) ?? [],
    labels: mergeList(held.labels, response.labels, {
      id: (raw) => raw.idlabel,
      view: labelGenerator,
    }),
  };
}

/** The company's settings and texts; each answer may bring a few of them. */
function mergeSettings(held: LaunchData, response: RawLaunch) {
  const settings_data = mergeRecord(held.settings_data, response.settings);
  const language_settings_data = mergeRecord(
    held.language_settings_data,
    response.language_settings,
  );
  return {
    settings_data,
    settings:
      settings_data === held.settings_data ? held.settings : settingsGenerator(settings_data),
    settings_globals: mergeRecord(held.settings_globals, response.settings_globals),
    language_settings_data,
    language_settings:
      language_settings_data === held.language_settings_data
        ? held.language_settings
        : languageSettingsGenerator(language_settings_data),
  };
}

/** Each answer brings the categories anew; the parent ones only when there are any. */
function mergeCategories(held: LaunchData['categories'], { categories }: RawLaunch) {
  const { products_parents, skills_parents, ...others } = categories ?? {};
  return {
    ...held,
    ...others,
    ...(products_parents?.length && { products_parents }),
    ...(skills_parents?.length && { skills_parents }),
  };
}

function merged(data: AuthData, answer: LaunchAnswer, isFull: boolean): Partial<AuthData> {
  const { response, member_key_points: points } = answer;
  const { member } = response;
  const held = data.launch;
  const rules = member?.rules ?? held.member.rules;
  const launch: LaunchData = {
    ...held,
    store: response.store ?? held.store,
    timestamp: answer.timestamp ?? held.timestamp,
    lang: member?.profile?.language ?? held.lang,
    language: response.languages?.length ? response.languages : held.language,
    waitingBattlesCount: points?.battles || null,
    medals: member?.lessons ?? [],
    member: member ?? held.member,
    promotions: response.promo ? response.promo.map(promotionGenerator) : held.promotions,
    others: response.others ? othersGenerator(response.others) : held.others,
    documents:
      response.store && member ? documentsGenerator(response.store, member.cgu) : held.documents,
    categories: mergeCategories(held.categories, response),
    ...mergeLists(held, response, rules),
    ...mergeSettings(held, response),
  };
  return {
    launch,
    notifications: member ? points.notification : data.notifications,
    notificationsCount: member ? points.notifications : data.notificationsCount,
    clean_cache_changed: isFull || data.clean_cache_changed,
  };
}

/**
 * Folds a launch answer into the launch data. One that can't be used changes nothing; the start-up
 * loader signs the member out on its code "APP".
 */
export function mergeLaunch(
  { data }: SliceOf<AuthData>,
  { answer, isFull }: { answer: LaunchAnswer; isFull: boolean },
): Changes<AuthData> {
  try {
    return { data: merged(data, answer, isFull) };
  } catch (error) {
    recordError(error);
    const failure = { code: 'APP', message: 'The launch data could not be used' };
    return { errors: { launch: failure }, available: { launch: false } };
  }
}
