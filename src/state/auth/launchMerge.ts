import { getCurrentLanguage } from '@/localization/currentLanguage';
import { codeOf } from '@/localization/languages';
import type { LaunchAnswer, RawLaunch } from '@/records/launch';
import type { LaunchData } from './data';

type Entry = { status?: string; visible?: string };

/**
 * Merges the answer's entries into the saved ones by id: active ones are replaced or added, others
 * are removed. `isFull`: entries that the answer lacks are removed too. An empty list changes
 * nothing.
 */
function mergeList<Raw extends object>(
  held: readonly Raw[] | null,
  answer: readonly (Raw & Entry)[] | undefined,
  id: keyof Raw,
  isFull: boolean,
): Raw[] | null {
  if (!answer?.length) return held as Raw[] | null;
  const merged = new Map(isFull ? [] : held?.map((entry) => [entry[id], entry]));
  for (const raw of answer) {
    const isActive = raw.status === 'on' || raw.status === 'in_progress';
    if (isActive && raw.visible !== 'off') merged.set(raw[id], raw);
    else merged.delete(raw[id]);
  }
  return [...merged.values()];
}

function mergeRecord<T extends object>(held: T | null, answer: T | undefined): T | null {
  return answer && Object.keys(answer).length > 0 ? { ...held, ...answer } : held;
}

/** Each answer replaces the categories, but keeps the parent ones if it has none. */
function mergeCategories(held: LaunchData['categories'], { categories }: RawLaunch) {
  const { products_parents, skills_parents, ...others } = categories ?? {};
  return {
    ...held,
    ...others,
    ...(products_parents?.length && { products_parents }),
    ...(skills_parents?.length && { skills_parents }),
  };
}

/** Whether an answer is in another language than the saved data. */
export function isInOtherLanguage(held: LaunchData, { member }: RawLaunch): boolean {
  // Before the first launch, the company's texts are in the device's language.
  const former = codeOf(held.member?.profile?.language) || getCurrentLanguage();
  return (codeOf(member?.profile?.language) || former) !== former;
}

/** The launch data, updated by an answer. Throws if the answer can't be used. */
export function mergedLaunch(held: LaunchData, answer: LaunchAnswer, isFull = false): LaunchData {
  const { response, member_key_points: points } = answer;
  const { member } = response;
  if (member && !points) throw new Error('The launch lacks the key points of its member');
  return {
    ...held,
    store: response.store ?? held.store,
    timestamp: answer.timestamp ?? held.timestamp,
    languages: response.languages?.length ? response.languages : held.languages,
    waitingBattlesCount: points?.battles || null,
    member: member ?? held.member,
    cgu: member?.cgu ?? held.cgu,
    promo: response.promo ?? held.promo,
    others: response.others ?? held.others,
    categories: mergeCategories(held.categories, response),
    brands: mergeList(held.brands, response.brands, 'idbrand', isFull),
    jobs: mergeList(held.jobs, response.jobs, 'idjob_store', isFull),
    lessons: mergeList(held.lessons, response.lessons, 'idlesson', isFull),
    levels: mergeList(held.levels, response.levels, 'idmember_level', isFull),
    trophies: mergeList(held.trophies, response.trophies, 'idtrophy', isFull),
    labels: mergeList(held.labels, response.labels, 'idlabel', isFull),
    settings: mergeRecord(held.settings, response.settings),
    settings_globals: mergeRecord(held.settings_globals, response.settings_globals),
    // After a change of language, the company may have no texts in the new one.
    language_settings: mergeRecord(
      isInOtherLanguage(held, response) ? null : held.language_settings,
      response.language_settings,
    ),
  };
}
