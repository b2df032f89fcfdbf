import type { FeedBlock, FeedCode, RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';

export type Block<Code extends FeedCode = FeedCode> = Extract<FeedBlock, { code: Code }>;

/** A lesson is shown with the first of its products; it may have none. */
export function productOf(lesson: RawFeedLesson) {
  return list(lesson.products)[0];
}

export function pictureOf(lesson: RawFeedLesson): string | undefined {
  return list(productOf(lesson)?.lifestyle_picture)[0];
}
