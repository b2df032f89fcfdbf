import type { FeedBlock } from '@/records/feed';

/** Props of the cards in this folder, which no current feed uses. */
export interface FeedCardProps {
  feed: Pick<FeedBlock, 'title' | 'content'>;
  onPress: () => void;
  /** Closes the card; only for blocks that the member may close. */
  onClose?: (() => void) | undefined;
}
