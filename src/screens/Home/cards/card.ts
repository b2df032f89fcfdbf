import type { FeedBlock } from '@/records/feed';

/** What the cards of this folder take: no block of today's feeds is drawn by them. */
export interface FeedCardProps {
  feed: Pick<FeedBlock, 'title' | 'content'>;
  onPress: () => void;
  /** Only for blocks that the member may close. */
  onClose?: (() => void) | undefined;
}
