import type { Answer } from '@/records/answer';
import type { RawBanner } from '@/records/banner';
import { isYes, type YesNo } from '@/records/values';

export type RawFeedLesson = {
  idlesson: number;
  title: string;
  brand: string;
  products: { idproduct: number; name: string; brand: string; lifestyle_picture: string[] }[];
};

type RawFeedCategory = {
  idcategory_store: number;
  category: string;
  lessons: (RawFeedLesson | null)[];
};

/** A prize of the wheel. */
export type RawPrize = {
  idachievement: number;
  title: string | null;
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

export type FeedAnswer = Partial<Answer<RawFeedBlock[]>>;

type FeedFrame = {
  id: number;
  banner: { type: RawFeedFrame['banner_type'] };
  title: string | null;
  /** Position in the feed, the lowest first. */
  position: number;
  startAt: string | null;
  endAt: string | null;
  content: string | null;
  link: { path: string | null; name: string | null };
  hiddable: boolean;
};

/** A block of the home feed. Its code tells what its data is. */
export type FeedBlock = {
  [Code in FeedCode]: FeedFrame & { code: Code; data: FeedData[Code] };
}[FeedCode];

export function feedGenerator(raw: RawFeedBlock | null | undefined): FeedBlock | null {
  if (!raw) return null;
  const frame: FeedFrame = {
    id: raw.idfeed_block,
    banner: { type: raw.banner_type },
    title: raw.title,
    position: raw.position,
    startAt: raw.start_date,
    endAt: raw.end_date,
    content: raw.content,
    link: { path: raw.link, name: raw.link_name },
    hiddable: isYes(raw.hide),
  };
  return { ...frame, code: raw.code, data: raw.data } as FeedBlock;
}
