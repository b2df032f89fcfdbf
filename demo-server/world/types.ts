import type { Exchange } from '../../src/records/chat.ts';
import type { RawDocumentation } from '../../src/records/documents.ts';
import type { RawJob } from '../../src/records/job.ts';
import type { ManagerLike } from '../../src/records/keyPoints.ts';
import type { RawLabel } from '../../src/records/label.ts';
import type { RawLanguage } from '../../src/records/language.ts';
import type { RawLevel } from '../../src/records/level.ts';
import type { RawStoreCode } from '../../src/records/lookup.ts';
import type { MedalCode } from '../../src/records/medal.ts';
import type { NotificationTarget } from '../../src/records/notification.ts';
import type { RawOtherGroup } from '../../src/records/others.ts';
import type { RawStock } from '../../src/records/product.ts';
import type { RawPromo } from '../../src/records/promo.ts';
import type { RawQuestion } from '../../src/records/question.ts';
import type { RawSettings } from '../../src/records/settings/raw.ts';
import type { ShareType } from '../../src/records/share.ts';
import type { RawStore } from '../../src/records/store.ts';
import type { RawTrophy } from '../../src/records/trophy.ts';
import type { OnOff } from '../../src/records/values.ts';
import type { Sheet } from './build/sheets.ts';
import type { Ending } from './colleagues.ts';
import type { QuestionSeed } from './companies/questions.ts';
import type { BannerSeed } from './companies/seeds.ts';
import type { Contest } from './contests.ts';
import type { Deed } from './deeds.ts';
import type { Marks } from './marks.ts';
import type { TeamChallenge } from './teamChallenges.ts';
import type { DayChallenge } from './wheel.ts';

/**
 * Points and coins, and when the member earned them. Rankings of a category or brand count only
 * those from its lessons.
 */
export type Gain = { at: number; xp: number; coins: number; idlesson?: number };

/** A member's best try at a lesson's quiz. `score` is out of 10. */
export type LessonResult = {
  idlesson: number;
  medal: MedalCode;
  at: number;
  score: number;
  seconds: number;
  attempts: number;
};

export type Notice = {
  idnotification: number;
  type: string;
  title: string;
  body: string;
  large_text: string;
  at: number;
  readAt: number | null;
  /** The member has seen the notification in the list, so it no longer pops up in the app. */
  viewed: boolean;
  picture: string | null;
  icon: string | null;
  target: NotificationTarget;
};

export type Member = {
  idmember: number;
  idstore_pos: number;
  idjob_store: number;
  firstname: string;
  lastname: string;
  username: string;
  email: string;
  /** The password; empty if the member uses single sign-on. */
  password: string;
  registration_num: string | null;
  phone: string | null;
  picture: string | null;
  type: 'public' | 'private' | 'anonymous';
  create_type: 'auto' | 'sso' | 'app';
  language: string;
  /**
   * When the member last changed the language, in seconds. The next launch then sends its texts.
   */
  languageChosen?: number;
  newsletters: 'on' | 'off' | 'waiting';
  preferences: Record<string, OnOff>;
  sponsor_code: string;
  /** The colleague who invited the member. */
  sponsor: number | null;
  others: number[];
  isManager: boolean;
  /** The manager's thanks for the member's work. */
  managerLike: ManagerLike | null;
  /** True until the member has completed the account. */
  firstLogin: boolean;
  /** When the member asked for the account to be deleted. */
  deletionAsked: number | null;
  /** Part of each token: a higher number invalidates all earlier ones. */
  tokenSeries: number;
  gains: Gain[];
  results: LessonResult[];
  marks: Marks;
  /** Someone uses the app as this member. The server plays all others. */
  isHere: boolean;
  /** Trophies that the member already knows about. */
  trophies: number[];
  notices: Notice[];
  /** The last day whose question the member has answered. */
  answeredDay?: number;
  /** The last challenge from the wheel. */
  dayChallenge?: DayChallenge;
};

export type Shop = {
  idstore_pos: number;
  pos: string;
  city: string;
  zipcode: string;
  address: string;
  /** Months in which the shop was the best. */
  stars: number;
};

export type Brand = {
  idbrand: number;
  brand: string;
  logo: string;
  color: string;
  text_color: string;
};

export type Category = {
  idcategory_store: number;
  name: string;
  logo: string;
  color: string;
  kind: 'product' | 'skill';
  idparent: number;
};
export type ParentCategory = Omit<Category, 'idparent'>;

export type Product = {
  idproduct: number;
  idbrand: number | null;
  idcategory_store: number;
  idlesson: number | null;
  ean: string;
  name: string;
  description: string;
  /** The emoji in the product's pictures. */
  emoji: string;
  tone: number;
  price: number | null;
  /** Stock of the product in the first shops, in the shops' order. */
  stocks: Pick<RawStock, 'stock' | 'restocking'>[];
  sheet: Sheet;
  /** Seconds since 1970, as in the app's `last_update`. */
  changed: number;
  status: 'on' | 'off';
};

export type Lesson = {
  idlesson: number;
  idproduct: number;
  title: string;
  /** File name of the lesson's video; null if there is none. */
  clip: string | null;
  video: { likes: number; views: number };
  likes: number;
  /** When the lesson came out. */
  released: number;
  changed: number;
  status: 'on' | 'off' | 'in_progress';
};

export type Collection = {
  idcollection: number;
  title: string;
  description: string;
  idcategory_store: number;
  /** The collection's own lesson. */
  idlesson: number;
  idproducts: number[];
  likes: number;
};

/** What a member thinks of a product or a collection: one of the two ids is null. */
export type Review = {
  idcomment: number;
  idproduct: number | null;
  idcollection: number | null;
  idmember: number;
  /** Stars given, from one to five. */
  stars: number;
  text: string | null;
  labels: number[];
  /** The company's reply to the review. */
  reply: string | null;
  likes: number;
  at: number;
};

/** The quiz of a team challenge, with questions from several lessons. It completes none of them. */
export type ChallengeQuiz = {
  idquizz: number;
  title: string;
  questions: RawQuestion[];
  runs: { idmember: number; at: number; score: number; seconds: number }[];
};

export type Player = {
  idmember: number;
  /** The shop that the member plays for. */
  shop: number;
  /** Number of right answers. */
  score: number;
  seconds: number;
  /** When the questions were last handed out. */
  begun: number;
  /** When the answers arrive. In the future for a colleague who is still playing. */
  answered: number | null;
};
export type Battle = {
  idbattle: number;
  type: 'member' | 'pos';
  /** The first player started the battle. */
  players: Player[];
  created: number;
  expires: number;
  /** Number of questions in the battle. */
  questions: number;
  /** How the simulated colleagues let the battle end; null if all answers are fixed. */
  ending: Ending | null;
  /** The points have been given out. */
  closed: boolean;
};

/** A web form that a member has sent to colleagues. */
export type WebForm = {
  idform: number;
  name: string;
  url: string;
  idmember: number;
  recipients: number[];
  at: number;
};

/** A member's chat with the assistant. */
export type Talk = { idsession: string; idmember: number; exchanges: Exchange[] };

export type Company = {
  store: RawStore;
  login: RawStoreCode;
  settings: RawSettings;
  languages: RawLanguage[];
  jobs: RawJob[];
  levels: RawLevel[];
  labels: RawLabel[];
  trophies: RawTrophy[];
  /** The condition for each trophy, by its id. */
  deeds: Map<number, Deed>;
  /** When the server started, in milliseconds. */
  opened: number;
  promos: RawPromo[];
  others: RawOtherGroup[];
  documents: Record<number, RawDocumentation>;
  shops: Shop[];
  members: Member[];
  brands: Brand[];
  parents: ParentCategory[];
  categories: Category[];
  products: Product[];
  lessons: Lesson[];
  battles: Battle[];
  collections: Collection[];
  contests: Contest[];
  /** The reviews, newest first. */
  reviews: Review[];
  banners: { top: BannerSeed[]; news: BannerSeed[] };
  /** Hand-written quiz questions, by product name. */
  questions: Record<string, QuestionSeed[]>;
  challengeQuizzes: ChallengeQuiz[];
  teamChallenges: TeamChallenge[];
  /** The web forms, newest first. */
  forms: WebForm[];
  talks: Talk[];
  /** What was shared, and with whom. */
  shares: { type: ShareType; id: number; idmember: number }[];
};

export type World = {
  /** When the server started, in seconds. */
  started: number;
  version: { update_required: boolean; clean_cache: string };
  companies: Company[];
  /** Results of the next battles, set by a test. */
  endings: Ending[];
  /** Length of the home feed, if a test has set it. */
  feedBlocks?: number;
  /** Set by tests that don't need the question of the day. */
  hidesDailyQuestion?: boolean;
  /** Groups of members, by id, who are the same person. */
  persons: number[][];
  /** Counter for new ids of all kinds. */
  nextId: number;
  /** Unused single sign-on codes, with the member's id. */
  codes: Map<string, number>;
  /** Pictures that members have sent, by file name. */
  uploads: Map<string, Buffer>;
};
