import type { Brand } from '@/records/brand';
import type { RawCategories } from '@/records/category';
import type { DocumentationAnswer, DocumentLinks } from '@/records/documents';
import type { Job } from '@/records/job';
import type { Label } from '@/records/label';
import type { LanguageSettings, RawDictionary, RawLanguage } from '@/records/language';
import type { RawLaunchMember } from '@/records/launch';
import type { Lesson } from '@/records/lesson';
import type { Level } from '@/records/level';
import type { RawStoreCode } from '@/records/lookup';
import type { RawLessonMedal } from '@/records/medal';
import type { RawMember, User } from '@/records/member';
import type { RawInAppNotification } from '@/records/notification';
import type { OtherGroup } from '@/records/others';
import type { PosAnswer } from '@/records/pos';
import type { ProfileAnswer, RawGateway } from '@/records/profile';
import type { Promotion } from '@/records/promo';
import type { RawBattleRewards } from '@/records/rewards';
import type { RawSettings } from '@/records/settings/raw';
import type { StoreSettings } from '@/records/settings/storeSettings';
import type { RawStore } from '@/records/store';
import type { Trophy } from '@/records/trophy';

/**
 * What the company and the member's progress look like: the company lookup fills the company's
 * part, each launch answer is merged into the whole.
 */
export interface LaunchData {
  store: RawStore | null;
  code_store: RawStoreCode | null;
  timestamp: number | null;
  /** The member's language. */
  lang: string | null;
  /** The languages that the company offers. */
  language: RawLanguage[] | null;
  settings: StoreSettings | null;
  /** The company's raw settings, launch after launch; `settings` is built from them. */
  settings_data: RawSettings | null;
  settings_globals: RawBattleRewards | null;
  language_settings: LanguageSettings | null;
  /** The company's own texts, which take the place of the built-in ones. */
  language_settings_data: RawDictionary | null;
  jobs: Job[] | null;
  brands: Brand[] | null;
  lessons: Lesson[] | null;
  levels: Level[] | null;
  trophies: Trophy[];
  labels: Label[] | null;
  promotions: Promotion[] | null;
  others: OtherGroup[] | null;
  documents: DocumentLinks | null;
  member: Partial<RawLaunchMember> & Pick<RawLaunchMember, 'rules'>;
  medals: RawLessonMedal[] | null;
  /** As sent, for they are many: `categoryTreesSelector` fills in what stands in each. */
  categories: Partial<RawCategories>;
  waitingBattlesCount: number | null;
}

/** The handle by which the app can act for one account. */
export interface AccountLink {
  code_store?: string;
  user_id?: number;
  store_id?: number;
  id_pos?: number;
  /** The account's token. */
  autologin_hash?: string;
  /** Signed in on this device. */
  connected?: boolean;
}

/**
 * An account used on this device before, offered at the change of account: by its name and face, for
 * signing in to it takes its password.
 */
export type KnownAccount = Pick<
  User,
  'id' | 'idstore' | 'email' | 'registrationnum' | 'fullname' | 'username' | 'avatar'
>;

/** The member signed in; the token goes with every request made as them. */
export type SignedInMember = RawMember & { authentification_token?: string };

export interface AuthData {
  isAuthenticated: boolean;
  currentMember: SignedInMember | null;
  /** The guided tour, or the completion of a registration, is still to come. */
  firstConnect: boolean | null;
  launch: LaunchData;
  profile: ProfileAnswer | null;
  gateways: RawGateway[];
  /** The member whose linked accounts `gateways` holds. */
  gatewaysOwner: number | null;
  currentPos: PosAnswer | null;
  rules: DocumentationAnswer | null;
  faq: DocumentationAnswer | null;
  document: DocumentationAnswer | null;
  /** The server's cache marker: a new one asks for a full launch. */
  clean_cache: string | null;
  /** The held launch data may be brought up to date by changes alone. */
  clean_cache_changed: boolean;
  notifications: RawInAppNotification[] | null;
  notificationsCount: number | null;
  /** The account that is being switched to; the loader of linked accounts shows meanwhile. */
  mainUser: AccountLink | null;
  /** Where a switch goes back to when it fails; null when it was a way back already. */
  switchedFrom: AccountLink | null;
  connectedUsers: AccountLink[];
  accounts: KnownAccount[];
  /** The account that the profile page lets the member sign in to again, and the one it left. */
  profileLoginUser: AccountLink | null;
  profileLoginMainUser: AccountLink | null;
  /** The account from which another one is being added. */
  profileAddMainUser: AccountLink | null;
  /** Why the sign-in steps are open, and what to fill in there. */
  fromChangeAccount: boolean;
  fromDisconnect: boolean;
  changeAccountEmail: string | null;
  changeAccountRegistrationNum: string | null;
}

export const initialLaunch: LaunchData = {
  store: null,
  code_store: null,
  timestamp: null,
  lang: null,
  language: null,
  settings: null,
  settings_data: null,
  settings_globals: null,
  language_settings: null,
  language_settings_data: null,
  jobs: null,
  brands: null,
  lessons: null,
  levels: null,
  trophies: [],
  labels: null,
  promotions: null,
  others: null,
  documents: null,
  member: { rules: [] },
  medals: null,
  categories: {},
  waitingBattlesCount: null,
};

export const initialAuth: AuthData = {
  isAuthenticated: false,
  currentMember: null,
  firstConnect: null,
  launch: initialLaunch,
  profile: null,
  gateways: [],
  gatewaysOwner: null,
  currentPos: null,
  rules: null,
  faq: null,
  document: null,
  clean_cache: null,
  clean_cache_changed: false,
  notifications: null,
  notificationsCount: null,
  mainUser: null,
  switchedFrom: null,
  connectedUsers: [],
  accounts: [],
  profileLoginUser: null,
  profileLoginMainUser: null,
  profileAddMainUser: null,
  fromChangeAccount: false,
  fromDisconnect: false,
  changeAccountEmail: null,
  changeAccountRegistrationNum: null,
};
