/*
 * Assembles a whole company from its seed: settings, lists, documents, catalogue, members,
 * collections and contests. The catalogue is built first, because members, collections, promos and
 * contests all take their lessons, products or categories from it. Everything with a date is
 * placed relative to the given time. What people do later, such as battles, reviews and shares,
 * starts as empty lists.
 */
import type { RawSettings } from '../../../src/records/settings/raw.ts';
import { companyLogo, flag, shop, sticker, tabIcon } from '../../pictures/addresses.ts';
import { brandColours } from '../branding.ts';
import type { CompanySeed, DocumentSeed } from '../companies/seeds.ts';
import { DAY, dateText } from '../dates.ts';
import { buildForms } from '../forms.ts';
import type { Company } from '../types.ts';
import { buildCatalogue, type Size } from './catalogue.ts';
import { buildCollections, collectionLessons } from './collections.ts';
import { buildContests } from './contests.ts';
import { buildMembers } from './members.ts';
import { buildPromos } from './promos.ts';

/**
 * These names become part of the settings' keys, so renaming one here changes which settings are
 * filled.
 */
const TABS = ['home', 'learning', 'battle', 'ranking', 'tools'] as const;

/**
 * Emojis by setting. They are no addresses yet: buildSettings turns each one into a sticker.
 */
const PICTURES: RawSettings = {
  store_pos_picture: '🏬',
  learning_bravo_img: '🥳',
  learning_oups_img: '🙈',
  battle_logo: '⚡',
  battle_bravo_img: '🏆',
  battle_oups_img: '😅',
  battle_wait_img: '⏳',
  challengeequipe_icon: '🎯',
  challengeequipe_allisgood_img: '🙌',
  challengemois_icon: '📅',
  bonusjour_icon: '🎁',
  classement_img: '🥐',
  ranking_banner_image: '🏆',
  bao_chatbot_img: '🤖',
  bao_scan_img: '🔎',
  bao_comparator_img: '⚖️',
  bao_promo_img: '🏷️',
  bao_form_img: '📝',
  bao_challengeequipe_img: '🎯',
  bao_link_img: '🔗',
  bao_faq_img: '💡',
  bao_contact_img: '💌',
  bao_sponsor_img: '🤝',
  bao_app_img: '📲',
  DBManager_img: '📈',
  DBManager_likeIconeOne: '👍',
  DBManager_likeIconeTwo: '👏',
  DBManager_likeIconeThree: '💜',
};

// biome-ignore format: one a line would fill the screen
const ON: readonly (keyof RawSettings)[] = [
  'enseigne_register_switch', 'enseigne_brand_switch', 'enseigne_skill_switch',
  'enseigne_multicompte_switch', 'connexion_swap_account', 'ens_coin_switch', 'user_delete_switch',
  'learning_comment_formated_switch', 'learning_stock_switch', 'learning_like_switch',
  'learning_pin_switch', 'learning_comment_switch', 'learning_share_switch',
  'learning_collection_social_switch', 'learning_stat_switch', 'learning_video_nbvue_switch',
  'learning_fullscreen_switch', 'battle_simple_switch', 'battle_multiple_switch',
  'battle_pos_switch', 'bao_scan_switch', 'bao_comparator_switch', 'bao_promo_switch',
  'bao_form_switch', 'bao_challengeequipe_switch', 'bao_link_switch', 'bao_faq_switch',
  'bao_contact_switch', 'bao_sponsor_switch', 'DBManager_switch',
];

// biome-ignore format: as above
const OFF: readonly (keyof RawSettings)[] = [
  'categories_parent_switch', 'auth_socity_switch', 'auth_phone_switch', 'auth_language_switch',
  'ens_newsletter_switch', 'learning_price_astrisk', 'is_ranking_hide', 'is_ranking_link_extern',
  'bao_chatbot_switch', 'bao_live_switch', 'bao_app_switch',
];

/**
 * Numbers are written as text here, like the other raw settings.
 */
const VALUES: RawSettings = {
  battles_versus_limit_daily: '10',
  battles_multiple_limit_daily: '5',
  battles_pos_limit_daily: '3',
  nb_battle_answers: '5',
  time_waiting_battle: '72',
  user_delete_delayRetract: '7',
  user_delete_delayDeletion: '30',
};

/**
 * Merges the defaults with the company's own choices. Where a key occurs twice the later spread
 * wins, so the seed's switches must stay last: one set to “no” there beats the “yes” from the
 * common list.
 */
function buildSettings({ code, palette, switches }: CompanySeed): RawSettings {
  const all = (keys: typeof ON, value: string) => keys.map((key) => [key, value]);
  // Each tab gives two settings. For “home” these are menu_bt_home_img_on in the palette's onMain
  // colour and menu_bt_home_img_off in its quiet one.
  const tabs = TABS.flatMap((name): [keyof RawSettings, string][] => [
    [`menu_bt_${name}_img_on`, tabIcon(name, palette.onMain)],
    [`menu_bt_${name}_img_off`, tabIcon(name, palette.quiet)],
  ]);
  const pictures = Object.entries(PICTURES).map(([key, emoji]) => [key, sticker(emoji)]);
  return {
    ...Object.fromEntries([...all(ON, 'yes'), ...all(OFF, 'no'), ...tabs, ...pictures]),
    ...brandColours(palette),
    ...VALUES,
    enseigne_quorvel_logo: companyLogo(code),
    ranking_banner_url: shop(code),
    ...switches,
  };
}

/**
 * Category ids start again from 1 in each document, so they are unique only inside it.
 */
const buildDocument = (seed: DocumentSeed) => ({
  categories: seed.map(({ name, contents }, index) => ({
    idcategory: index + 1,
    name,
    contents: contents.map(([title, content]) => ({ title, content })),
  })),
});

/** Months in which each shop was the best, less than a year in total. */
const STARS = [3, 2, 0, 1];

/** Points for each level: 0, 200, 500, 900 … */
const levelMinimum = (index: number) => 50 * index * (index + 3);

/**
 * Builds the lists that depend on little more than the seed. Their keys must match those of the
 * company, because buildCompany spreads the result straight into it.
 */
function buildLists(seed: CompanySeed, now: number) {
  const on = { status: 'on', visible: 'on' } as const;
  // Each list counts from first + 1, so a job, a level and a shop can share a number. Members get
  // their shop and job by the same formula in buildMembers, so both places must change together.
  const id = (index: number) => seed.first + index + 1;
  // A span of 365 days around the present: trophies opened 200 days ago and stay open for another
  // 165.
  const year = { start_date: dateText(now - 200 * DAY), end_date: dateText(now + 165 * DAY) };
  // What a trophy is given for is kept apart from the trophy itself, in a map with the trophy's id
  // as its key. Shops take their stars in turn, so a fifth shop gets 3 again.
  return {
    jobs: seed.jobs.map((name, index) => ({ idjob_store: id(index), name, ...on })),
    labels: seed.labels.map((name, index) => ({ idlabel: id(index), name, status: on.status })),
    levels: seed.levels.map((name, index) => ({
      idmember_level: id(index),
      name,
      code: String(index + 1),
      xp_minimum: levelMinimum(index),
      status: on.status,
    })),
    trophies: seed.trophies.map(([emoji, name, locked, unlocked], index) => ({
      idtrophy: id(index),
      name,
      picture: sticker(emoji),
      ...year,
      lock_description: locked,
      unlock_description: unlocked,
      status: on.status,
    })),
    deeds: new Map(seed.trophies.map(([, , , , deed], index) => [id(index), deed])),
    opened: now,
    shops: seed.shops.map(([pos, zipcode, city, address], index) => ({
      idstore_pos: id(index),
      pos,
      zipcode,
      city,
      address,
      stars: STARS[index % STARS.length] ?? 0,
    })),
  };
}

/**
 * Without a size, the company has just the products and people of its seed.
 */
export function buildCompany(seed: CompanySeed, now: number, size: Size = {}): Company {
  const { first, code, name } = seed;
  const catalogue = buildCatalogue(seed, now, size);
  // Members get the catalogue's lessons only, so nobody starts with a result for a collection's
  // lesson.
  const members = buildMembers(seed, catalogue.lessons, now, size);
  // Needs the finished products, because collections name theirs and store the ids.
  const collections = buildCollections(seed, catalogue);
  const language = (idlanguage: number, text: string, locale: string, emoji: string) => ({
    idlanguage,
    name: text,
    locale,
    flag: flag(emoji),
  });
  // The order of the spreads matters. The lessons come after the catalogue, so the longer list
  // with the collections' lessons replaces the catalogue's own. The two documents are stored under
  // first + 1 and first + 2, the same ids that the store gives for its rules and its questions,
  // and the two must stay equal.
  return {
    store: {
      idstore: first + 1,
      store: name,
      code_store: code,
      url: shop(code),
      contact_email: seed.mail,
      phone: seed.phone,
      release_date: '2024-09-02 08:00:00',
      iddocumentation_rules: first + 1,
      iddocumentation_faq: first + 2,
    },
    login: { code_store: code, login: seed.singleSignOn ? 'oauth' : 'classic' },
    settings: buildSettings(seed),
    languages: [
      { ...language(1, 'English', 'en', '🇬🇧'), default: 'on' },
      language(2, 'Français', 'fr', '🇫🇷'),
      language(3, 'Español', 'es', '🇪🇸'),
      language(4, 'Deutsch', 'de', '🇩🇪'),
    ],
    ...buildLists(seed, now),
    promos: buildPromos(seed, catalogue, now),
    others: seed.links.map(({ group, entries }) => ({
      group,
      features: entries.map(([type, feature, content]) => ({ type, feature, content })),
    })),
    documents: { [first + 1]: buildDocument(seed.rules), [first + 2]: buildDocument(seed.faq) },
    ...catalogue,
    lessons: [...catalogue.lessons, ...collectionLessons(collections, catalogue.lessons)],
    members,
    battles: [],
    contests: buildContests(seed, catalogue.categories, now),
    collections,
    reviews: [],
    banners: seed.banners,
    questions: seed.questions,
    challengeQuizzes: [],
    teamChallenges: [],
    shares: [],
    forms: buildForms(seed, members, now),
    talks: [],
  };
}
