/**
 * Values shared with the server; only the keys are ours. An equal value in another table means
 * something else there, so never use one table for the other.
 */

export const BATTLE_MODES = { SOLO: 'simple', MULTIPLE: 'multiple', SHOP: 'shop' } as const;
export type BattleMode = (typeof BATTLE_MODES)[keyof typeof BATTLE_MODES];

export const BATTLE_STATUS = {
  WIN: 'won',
  LOST: 'lost',
  /** The member has played, the other side hasn't. */
  WAITING: 'finish',
  /** Closed without being played. */
  EXPIRED: 'no_play',
  /** The member has been challenged, and hasn't played yet. */
  TODO: 'waiting',
} as const;
export type BattleStatus = (typeof BATTLE_STATUS)[keyof typeof BATTLE_STATUS];

/** The category trees of the launch data, and the `cat` param of the category screens. */
export const LEARNING_CATEGORIES = {
  NEWS: 'news',
  PRODUCTS: 'products',
  BRANDS: 'brands',
  SKILLS: 'skills',
} as const;

export const FILTERS_LESSONS_CATEGORIES = { ALL: 'all', TODO: 'todo', DONE: 'done' } as const;
export type LessonFilter =
  (typeof FILTERS_LESSONS_CATEGORIES)[keyof typeof FILTERS_LESSONS_CATEGORIES];

/** Which colleagues a list offers: those of the member's shop, or of the whole company. */
export const PLAYERS_FILTERS = { POS: 'pos', STORE: 'store' } as const;
export type PlayersFilter = (typeof PLAYERS_FILTERS)[keyof typeof PLAYERS_FILTERS];

/** Who may see a member's profile, in the order in which the settings offer it. */
export const PROFILE_MODE = {
  PUBLIC: 'public',
  PRIVATE: 'private',
  ANONYMOUS: 'anonymous',
} as const;
export type ProfileMode = (typeof PROFILE_MODE)[keyof typeof PROFILE_MODE];

export const RANKING_CATEGORIES = {
  INDIVIDUAL: 'member',
  SHOPS: 'poss',
  /** The colleagues of the member's own shop. */
  CURRENT_SHOP: 'current',
} as const;
export type RankingCategory = (typeof RANKING_CATEGORIES)[keyof typeof RANKING_CATEGORIES];
