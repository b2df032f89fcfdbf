import type { OtherContentType } from '../../../src/records/others.ts';
import type { RawSettings } from '../../../src/records/settings/raw.ts';
import type { Palette } from '../branding.ts';
import type { Deed } from '../deeds.ts';
import type { QuestionSeed } from './questions.ts';

/** Brand and lesson are empty if the product has none. */
export type ProductSeed = [
  brand: string,
  emoji: string,
  name: string,
  price: number,
  description: string,
  lesson: string,
  /** Only sold with other products, so it isn't in the catalogue. */
  status?: 'off',
];
export type CategorySeed = {
  name: string;
  emoji: string;
  color: string;
  /** The video of the category's lessons, if any. */
  clip?: string;
  products: ProductSeed[];
};
export type ParentSeed = {
  name: string;
  emoji: string;
  color: string;
  kind: 'product' | 'skill';
  categories: CategorySeed[];
};
export type BrandSeed = [name: string, color: string];
export type ShopSeed = [name: string, zipcode: string, city: string, address: string];
export type PersonSeed = [firstname: string, lastname: string, portrait: string];
type TrophySeed = [emoji: string, name: string, locked: string, unlocked: string, deed: Deed];

export type DocumentSeed = { name: string; contents: [title: string, html: string][] }[];
/** An advertisement on Home. `about` names what it opens: a product, category or brand. */
export type BannerSeed = {
  type: string;
  about?: string;
  /** Names of the products, if the banner is about several. */
  products?: string[];
  emoji: string;
  tone: number;
  kicker: string;
  /** The title, broken into lines at "|". */
  title: string;
  more?: string;
  /** The text that the banner opens, in HTML. */
  content?: string;
  /** Plays the lesson's video automatically. */
  plays?: boolean;
};
/** Products that are taught together in one lesson. */
export type CollectionSeed = {
  title: string;
  /** What the collection is about, in Markdown. */
  description: string;
  products: [first: string, ...others: string[]];
  /** The category that lists the collection; by default that of its first product. */
  category?: string;
};

/** A temporary ranking, of one category or all. */
export type ContestSeed = {
  type: 'member' | 'pos';
  category?: string;
  /** Medals that a member needs to be listed. */
  medals?: number;
  emoji: string;
  tone: number;
  /** The title, broken into lines at "|". */
  title: string;
  /** Start and end of the ranking, in days from now. */
  days: [from: number, until: number];
};

/** `about`: the product's name; `percent`: its discount; `text`: Markdown. */
export type AssociateSeed = { about: string; percent: number; text: string };
export type OfferSeed = Omit<AssociateSeed, 'percent'> & {
  percent?: number;
  /** The manufacturer's refund. A web page explains it, and `form` adds a form to print. */
  refund?: string;
  form?: boolean;
  bonus?: string;
  insurance?: string;
  associates?: AssociateSeed[];
};
export type PromoSeed = {
  title: string;
  /** Start and end of the promotion, in days from now. Null: no end. */
  days: [from: number, until: number | null];
  groups: { title: string; offers: OfferSeed[] }[];
};

/** Stars, text, and the names of the labels chosen. */
export type ReviewSeed = [stars: number, text: string | null, ...labels: string[]];
/** Reviews of one product or collection, the newest first. */
export type TopicSeed = {
  about: string;
  reviews: ReviewSeed[];
  /** The company's replies, by the review's position. */
  replies: Record<number, string>;
};

/** Useful texts (HTML), links and files. */
export type LinkSeed = {
  group: string;
  entries: [type: OtherContentType, name: string, content: string][];
};

/** The data that a company is built from. `first` is the number before its first id. */
export type CompanySeed = {
  first: number;
  code: string;
  name: string;
  mail: string;
  phone: string;
  /** Single sign-on instead of a password. */
  singleSignOn?: boolean;
  palette: Palette;
  switches: RawSettings;
  shops: ShopSeed[];
  people: PersonSeed[];
  jobs: string[];
  brands: BrandSeed[];
  catalogue: ParentSeed[];
  /** Technical data, as `build/sheets.ts` reads them. */
  sheets: string;
  levels: string[];
  trophies: TrophySeed[];
  labels: string[];
  rules: DocumentSeed;
  faq: DocumentSeed;
  links: LinkSeed[];
  /** Names of the web forms that members have sent, newest first. */
  forms?: string[];
  banners: { top: BannerSeed[]; news: BannerSeed[] };
  collections: CollectionSeed[];
  contests: ContestSeed[];
  /** Reviews that suit any product with a price. */
  reviews: ReviewSeed[];
  topics: TopicSeed[];
  promos: PromoSeed[];
  /** Quiz questions by product name. They are generated for products without any. */
  questions: Record<string, QuestionSeed[]>;
};
