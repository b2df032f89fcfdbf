import type { Answer } from '@/records/answer';
import type { RawBanner } from '@/records/banner';
import type { YesNo } from '@/records/values';

export type RawFeedLesson = {
  idlesson: number;
  title: string;
  brand: string;
  products: { idproduct: number; name: string; brand: string; lifestyle_picture: string[] }[];
};

export type RawFeedCategory = {
  idcategory_store: number;
  category: string;
  lessons: (RawFeedLesson | null)[];
};

/** A prize of the wheel. */
export type RawPrize = {
  idachievement: number;
  title: string;
  code: string;
  reward: { xp: number; code?: string };
};

/** The items of each kind of block. */
export type FeedData = {
  new_lesson: { lessons: RawFeedLesson[] };
  pined_lesson: { lessons: RawFeedLesson[] };
  resume_lesson: { lessons: RawFeedLesson[] };
  top_lesson: { idlessons: number[]; lessons: RawFeedLesson[] };
  catalog_category: { categories: RawFeedCategory[] };
  /** Null until the wheel has been spun today. */
  challenge_wheel: { achievement: (RawPrize & { completed: YesNo }) | null };
  like_survey: { idproduct: number; title: string; content: string }[];
  banners: RawBanner[];
};

export type FeedCode = keyof FeedData;

type RawFeedFrame = {
  idfeed_block: number;
  position: number;
  title: string | null;
  /** Whether the member may close the block. */
  hide: YesNo;
  banner_type?: 'top' | 'news' | null;
  start_date: string | null;
  end_date: string | null;
  content: string | null;
  link: string | null;
  link_name: string | null;
};

export type RawFeedBlock = {
  [Code in FeedCode]: RawFeedFrame & { code: Code; data: FeedData[Code] };
}[FeedCode];

export type FeedAnswer = Answer<RawFeedBlock[]>;
