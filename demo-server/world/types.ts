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
 * Experience points and coins, with the moment at which they were earned. Rankings of a category or
 * a brand count those that came from its lessons.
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
  /** Seen in the list: it is no longer shown over the app. */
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
  /** Empty for who signs in by single sign-on alone. */
  password: string;
  registration_num: string | null;
  phone: string | null;
  picture: string | null;
  type: 'public' | 'private' | 'anonymous';
  create_type: 'auto' | 'sso' | 'app';
  language: string;
  /** When the member has chosen another one, in seconds: the next launch then brings its texts. */
  languageChosen?: number;
  newsletters: 'on' | 'off' | 'waiting';
  preferences: Record<string, OnOff>;
  sponsor_code: string;
  /** Who brought the member here. */
  sponsor: number | null;
  others: number[];
  isManager: boolean;
  /** What the manager thinks of the member's work. */
  managerLike: ManagerLike | null;
  /** True until the member has completed the account. */
  firstLogin: boolean;
  /** When the member asked for the account to be deleted. */
  deletionAsked: number | null;
  /** Tokens of an earlier series are no longer known. */
  tokenSeries: number;
  gains: Gain[];
  results: LessonResult[];
  marks: Marks;
  /** Uses the app, instead of being one of those whom this server plays. */
  isHere: boolean;
  /** Those that the member has been told of. */
  trophies: number[];
  notices: Notice[];
  /** The day whose question the member has answered last. */
  answeredDay?: number;
  /** What the wheel has given last. */
  dayChallenge?: DayChallenge;
};

export type Shop = {
  idstore_pos: number;
  pos: string;
  city: string;
  zipcode: string;
  address: string;
  /** How many months it has won. */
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
  /** The emoji that its pictures show. */
  emoji: string;
  tone: number;
  price: number | null;
  /** In the first shops, one by one. */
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
  /** The video that it shows, if it has one. */
  clip: string | null;
  video: { likes: number; views: number };
  likes: number;
  /** When it came out. */
  released: number;
  changed: number;
  status: 'on' | 'off' | 'in_progress';
};

export type Collection = {
  idcollection: number;
  title: string;
  description: string;
  idcategory_store: number;
  /** Its own. */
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
  /** One to five. */
  stars: number;
  text: string | null;
  labels: number[];
  /** The company's answer. */
  reply: string | null;
  likes: number;
  at: number;
};

/** Questions from several lessons, for a team challenge: no lesson is done by it. */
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
  /** Right answers. */
  score: number;
  seconds: number;
  /** When the questions were last handed out. */
  begun: number;
  /** When the answers came in; in the future, if a colleague's are on their way. */
  answered: number | null;
};
export type Battle = {
  idbattle: number;
  type: 'member' | 'pos';
  /** Who started it comes first. */
  players: Player[];
  created: number;
  expires: number;
  /** Their number. */
  questions: number;
  /** How the colleagues let it end; null where the answers are given. */
  ending: Ending | null;
  /** The points have been given out. */
  closed: boolean;
};

/** A web form that a member has handed on to colleagues. */
export type WebForm = {
  idform: number;
  name: string;
  url: string;
  idmember: number;
  recipients: number[];
  at: number;
};

/** What a member has asked the assistant in one go. */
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
  /** What wins each trophy, by its number. */
  deeds: Map<number, Deed>;
  /** When the server began to play this company, in milliseconds. */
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
  /** Newest first. */
  reviews: Review[];
  banners: { top: BannerSeed[]; news: BannerSeed[] };
  /** What was written for a product's quiz, by the product's name. */
  questions: Record<string, QuestionSeed[]>;
  challengeQuizzes: ChallengeQuiz[];
  teamChallenges: TeamChallenge[];
  /** Newest first. */
  forms: WebForm[];
  talks: Talk[];
  /** What was shared, and with whom. */
  shares: { type: ShareType; id: number; idmember: number }[];
};

export type World = {
  /** In seconds. */
  started: number;
  version: { update_required: boolean; clean_cache: string };
  companies: Company[];
  /** How the next battles end, when a test wants no turns. */
  endings: Ending[];
  /** How many blocks the home feed has, when a test asks for another number. */
  feedBlocks?: number;
  /** Tests that are about something else do without the question of the day. */
  hidesDailyQuestion?: boolean;
  /** Members, by id, that are one person. */
  persons: number[][];
  /** The number for the next record of any kind. */
  nextId: number;
  /** Single sign-on codes that were given out and not used yet, with the member they stand for. */
  codes: Map<string, number>;
  /** Pictures that members have sent, by file name. */
  uploads: Map<string, Buffer>;
};
