/*
 * Builds the answer to an app's launch: the company's data, the member's profile and progress, and
 * the texts. The time of the app's earlier launch decides how much is sent. Lessons and products
 * are compared entry by entry, fixed lists with the server's start, and texts with the later of
 * the start and the member's last change of language.
 */
import type { RawLaunch, RawLaunchMember } from '../../src/records/launch.ts';
import { REWARDS } from '../world/battles.ts';
import { seconds } from '../world/dates.ts';
import type { Company, Member } from '../world/types.ts';
import { rawCategories } from './catalogue.ts';
import { terms } from './company.ts';
import { dictionary } from './dictionary.ts';
import { rawMember } from './member.ts';
import { launchProducts, rawBrand, rawLesson } from './products.ts';

/**
 * The terms go out as accepted for a signed-in member. Only managers get rules; others get an
 * empty list.
 */
const launchMember = (company: Company, member: Member): RawLaunchMember => ({
  profile: { ...rawMember(company, member), language: member.language, phone: member.phone },
  lessons: member.results.map(({ idlesson, medal }) => ({ idlesson, medal })),
  todo: { lessons: [...member.marks.LessonsTodos].map((idlesson) => ({ idlesson })) },
  rules: member.isManager ? ['LESSONS_IN_PROGRESS', 'PRODUCTS_IN_PROGRESS'] : [],
  cgu: terms(true),
  notifications: member.preferences as RawLaunchMember['notifications'],
});

/**
 * With `since` (in seconds), only what has changed since then. The lists with the member's own
 * progress are always complete.
 */
export function rawLaunch(company: Company, member: Member, started: number, since = 0): RawLaunch {
  // An entry changed in the very second of `since` is sent again, so a change in the same second
  // as the earlier answer is not lost.
  const changed = <T extends { changed: number }>(list: T[]) =>
    list.filter((entry) => entry.changed >= since);
  // For lists that never change while the server runs: later launches leave them out.
  const fixed = <T>(list: T[]) => (since > started ? [] : list);
  // With a start at 100 and a language chosen at 120, a launch with `since` 110 gets the texts and
  // one with 130 does not. An equal time sends them again.
  const hasTexts = since > Math.max(started, member.languageChosen ?? 0);
  const lessons = changed(company.lessons);
  // The products are needed only to complete the lessons, so the map stays empty when no lesson
  // has changed.
  const byId = new Map(
    lessons.length ? company.products.map((product) => [product.idproduct, product]) : [],
  );
  // Only apps with an earlier launch answer need to know what was removed.
  const products = changed(company.products).filter(({ status }) => since || status === 'on');
  return {
    timestamp: seconds(Date.now()),
    store: company.store,
    member: launchMember(company, member),
    brands: fixed(company.brands).map((brand) => ({ ...rawBrand(brand), status: 'on' })),
    jobs: fixed(company.jobs),
    lessons: lessons.map((lesson) => rawLesson(lesson, byId.get(lesson.idproduct), member)),
    levels: fixed(company.levels),
    trophies: fixed(company.trophies),
    labels: fixed(company.labels),
    products: launchProducts(company, products),
    promo: company.promos,
    categories: rawCategories(company, member),
    settings: company.settings,
    settings_globals: REWARDS,
    language_settings: hasTexts ? {} : dictionary(company, member.language),
    languages: company.languages,
    others: company.others,
  };
}
