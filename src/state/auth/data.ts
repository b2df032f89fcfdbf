import type { RawBrand } from '@/records/brand';
import type { RawCategories } from '@/records/category';
import type { DocumentationAnswer, RawTerms } from '@/records/documents';
import type { RawJob } from '@/records/job';
import type { RawLabel } from '@/records/label';
import type { RawDictionary, RawLanguage } from '@/records/language';
import type { RawLaunchMember } from '@/records/launch';
import type { RawLesson } from '@/records/lesson';
import type { RawLevel } from '@/records/level';
import type { RawLookup, RawStoreCode } from '@/records/lookup';
import type { RawMember, User } from '@/records/member';
import type { RawInAppNotification } from '@/records/notification';
import type { RawOtherGroup } from '@/records/others';
import type { PosAnswer } from '@/records/pos';
import type { ProfileAnswer, RawGateway } from '@/records/profile';
import type { RawPromo } from '@/records/promo';
import type { RawBattleRewards } from '@/records/rewards';
import type { RawSettings } from '@/records/settings/raw';
import type { RawStore } from '@/records/store';
import type { RawTrophy } from '@/records/trophy';

/**
 * The company and the member's progress, as server records. The company lookup brings the company's
 * part, and each launch answer is merged in. Screens read them with `selectLaunch`.
 */
export interface LaunchData {
  store: RawStore | null;
  code_store: RawStoreCode | null;
  timestamp: number | null;
  /** The languages that the company offers. */
  languages: RawLanguage[] | null;
  /** Each launch is merged into these three records field by field. */
  settings: RawSettings | null;
  settings_globals: RawBattleRewards | null;
  /** The company's own texts. */
  language_settings: RawDictionary | null;
  cgu: RawTerms | null;
  jobs: RawJob[] | null;
  brands: RawBrand[] | null;
  lessons: RawLesson[] | null;
  levels: RawLevel[] | null;
  trophies: RawTrophy[] | null;
  labels: RawLabel[] | null;
  promo: RawPromo[] | null;
  others: RawOtherGroup[] | null;
  member: Partial<RawLaunchMember> | null;
  categories: Partial<RawCategories>;
  waitingBattlesCount: number | null;
}

/** A linked account, with the token to open it. */
export interface AccountLink {
  code_store?: string;
  user_id?: number;
  store_id?: number;
  id_pos?: number;
  /** The account's token. */
  autologin_hash?: string;
  /** Whether the account is signed in on this device. */
  connected?: boolean;
  /** Keeps `AuthData.hasChosenLanguage` while another account is open. */
  hasChosenLanguage?: boolean;
}

/**
 * A pending change to another account. The one in `from` keeps all its data until the other one is
 * loaded, so that Back or a failure returns to it at once.
 */
export type AccountChange =
  /** The sign-in steps are open to add an account. */
  | { kind: 'adding'; from: AccountLink }
  /** The sign-in steps are open for a linked account that needs its password again. */
  | { kind: 'renewing'; account: AccountLink; from: AccountLink }
  /**
   * The account is loading. `isNew`: not linked on the server yet. `from`: null after a log-out.
   */
  | { kind: 'switching'; account: AccountLink; from: AccountLink | null; isNew?: boolean };

/**
 * An account used on this device before, listed under "Switch accounts". It has no token: signing
 * in to it takes the password.
 */
export type KnownAccount = Pick<
  User,
  'id' | 'idstore' | 'email' | 'registrationnum' | 'fullname' | 'username' | 'avatar'
>;

/** Why a member is back at the log-in step, and what to fill in there. */
export interface Returning {
  /** "choice": to change account, so there is a way back; "refusal": the session has ended. */
  after: 'choice' | 'refusal';
  login: string;
}

/** The signed-in member. The token is sent with their requests. */
export type SignedInMember = RawMember & { authentification_token?: string };

export interface AuthData {
  isAuthenticated: boolean;
  currentMember: SignedInMember | null;
  /** A member who has signed in, but must complete the account before it opens. */
  newcomer: SignedInMember | null;
  /** The guided tour hasn't been shown yet. */
  firstConnect: boolean | null;
  /** The member has opened the catalogue: `BottomNav` no longer counts its news. */
  removeNewsNotifs: boolean;
  /** The member has picked a language on this device. */
  hasChosenLanguage: boolean;
  /** The company whose code was typed, kept apart from `launch` until somebody has signed in. */
  lookup: RawLookup | null;
  launch: LaunchData;
  profile: ProfileAnswer | null;
  gateways: RawGateway[];
  /** The member whose linked accounts `gateways` holds. */
  gatewaysOwner: number | null;
  currentPos: PosAnswer | null;
  rules: DocumentationAnswer | null;
  faq: DocumentationAnswer | null;
  /** Any document besides the rules and the FAQ. */
  document: DocumentationAnswer | null;
  isUpdateRequired: boolean;
  /** The server's cache marker: a new one asks for a full launch. */
  clean_cache: string | null;
  /** True: the next launch only needs changes. False: it must bring everything. */
  clean_cache_changed: boolean;
  notifications: RawInAppNotification[] | null;
  notificationsCount: number | null;
  accountChange: AccountChange | null;
  /** The member's linked accounts on this device, the one opened last at the end. */
  connectedUsers: AccountLink[];
  accounts: KnownAccount[];
  returning: Returning | null;
  /** A tap has led to the sign-in since the app started. Not saved, as it has no initial value. */
  wantsSignIn?: boolean;
}

export const initialLaunch: LaunchData = {
  store: null,
  code_store: null,
  timestamp: null,
  languages: null,
  settings: null,
  settings_globals: null,
  language_settings: null,
  cgu: null,
  jobs: null,
  brands: null,
  lessons: null,
  levels: null,
  trophies: null,
  labels: null,
  promo: null,
  others: null,
  member: null,
  categories: {},
  waitingBattlesCount: null,
};

export const initialAuth: AuthData = {
  isAuthenticated: false,
  currentMember: null,
  newcomer: null,
  firstConnect: null,
  removeNewsNotifs: false,
  hasChosenLanguage: false,
  lookup: null,
  launch: initialLaunch,
  profile: null,
  gateways: [],
  gatewaysOwner: null,
  currentPos: null,
  rules: null,
  faq: null,
  document: null,
  isUpdateRequired: false,
  clean_cache: null,
  clean_cache_changed: false,
  notifications: null,
  notificationsCount: null,
  accountChange: null,
  connectedUsers: [],
  accounts: [],
  returning: null,
};
