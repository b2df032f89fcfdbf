import type { OtherContentType } from '../../../src/records/others.ts';
import type { RawSettings } from '../../../src/records/settings/raw.ts';
import type { Palette } from '../branding.ts';
import type { Deed } from '../deeds.ts';
import type { QuestionSeed } from './questions.ts';

/** Brand and lesson may be empty: not every product has them. */
export type ProductSeed = [
  brand: string,
  emoji: string,
  name: string,
  price: number,
  description: string,
  lesson: string,
  /** Sold beside others, and not in the catalogue. */
  status?: 'off',
];
export type CategorySeed = {
  name: string;
  emoji: string;
  color: string;
  /** The video of its lessons. Without one there is only something to read. */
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
/** Name and colour. */
export type BrandSeed = [name: string, color: string];
/** Name, postcode, city, street. */
export type ShopSeed = [name: string, zipcode: string, city: string, address: string];
/** First name, last name, portrait. */
export type PersonSeed = [firstname: string, lastname: string, portrait: string];
type TrophySeed = [emoji: string, name: string, locked: string, unlocked: string, deed: Deed];

export type DocumentSeed = { name: string; contents: [title: string, html: string][] }[];
/** An advertisement on Home. `about` names what it opens: a product, category or brand. */
export type BannerSeed = {
  type: string;
  about?: string;
  /** Several products, by their names. */
  products?: string[];
  emoji: string;
  tone: number;
  kicker: string;
  /** Broken into lines at "|". */
  title: string;
  more?: string;
  /** HTML. */
  content?: string;
  /** Its lesson's video plays by itself. */
  plays?: boolean;
};
/** Products that are learned together, in the lesson of the first. */
export type CollectionSeed = {
  title: string;
  /** Markdown. */
  description: string;
  products: [first: string, ...others: string[]];
  /** Where it stands, if not beside its first product. */
  category?: string;
};

/** A ranking for a while, of one category or of everything. */
export type ContestSeed = {
  type: 'member' | 'pos';
  category?: string;
  /** How many medals one needs to be listed. */
  medals?: number;
  emoji: string;
  tone: number;
  /** Broken into lines at "|". */
  title: string;
  /** From and until, in days from now. */
  days: [from: number, until: number];
};

/** `about` names a product, `percent` what is taken off its price; the text is Markdown. */
export type AssociateSeed = { about: string; percent: number; text: string };
export type OfferSeed = Omit<AssociateSeed, 'percent'> & {
  percent?: number;
  /** What the maker pays back; a web page tells more, and `form` adds one to print. */
  refund?: string;
  form?: boolean;
  bonus?: string;
  insurance?: string;
  associates?: AssociateSeed[];
};
export type PromoSeed = {
  title: string;
  /** From and until, in days from now. Without an end it goes on. */
  days: [from: number, until: number | null];
  groups: { title: string; offers: OfferSeed[] }[];
};

/** Stars, words, and the names of the labels chosen. */
export type ReviewSeed = [stars: number, text: string | null, ...labels: string[]];
/** Reviews of one product or collection, the newest first. */
export type TopicSeed = {
  about: string;
  reviews: ReviewSeed[];
  /** The company's answers, by the place of the review. */
  replies: Record<number, string>;
};

/** What is good to know, links and papers; a text is HTML. */
export type LinkSeed = {
  group: string;
  entries: [type: OtherContentType, name: string, content: string][];
};

/** What a company is made from. `first` is the number before its first id. */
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
  /** What the web forms are called that members have handed on, the newest first. */
  forms?: string[];
  banners: { top: BannerSeed[]; news: BannerSeed[] };
  collections: CollectionSeed[];
  contests: ContestSeed[];
  /** Fit for any product that has a price. */
  reviews: ReviewSeed[];
  topics: TopicSeed[];
  promos: PromoSeed[];
  /** For its quiz, by a product's name. A product without any gets some from its own record. */
  questions: Record<string, QuestionSeed[]>;
};
