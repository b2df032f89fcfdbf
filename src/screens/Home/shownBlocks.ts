import type { FeedBlock } from '@/records/feed';
import { list } from '@/records/values';

interface Circumstances {
  /** Anonymous members take no part in the challenge of the day. */
  isAnonymous: boolean;
  /** Whether the member removed the lesson from those to resume. */
  isHidden: (idlesson: number) => boolean;
  /** Keys of the cards that the member has closed; see `cardKey`. */
  closed: readonly string[];
}

/** Identifies a card that can be closed: the wheel's, or that of one survey. */
export const cardKey = (block: FeedBlock, idproduct?: number) => `${block.id} ${idproduct ?? ''}`;

function isShown(block: FeedBlock, { isAnonymous, isHidden, closed }: Circumstances): boolean {
  switch (block.code) {
    case 'top_lesson':
    case 'new_lesson':
      return true;
    case 'pined_lesson':
      return list(block.data?.lessons).length > 0;
    case 'resume_lesson':
      return list(block.data?.lessons).some(({ idlesson }) => !isHidden(idlesson));
    case 'catalog_category':
      return list(block.data?.categories).length > 0;
    case 'banners':
      return block.banner?.type === 'top'
        ? list(block.data).length > 0
        : block.banner?.type === 'news';
    case 'like_survey':
      return list(block.data).some(({ idproduct }) => !closed.includes(cardKey(block, idproduct)));
    case 'challenge_wheel':
      return !isAnonymous && !closed.includes(cardKey(block));
    default:
      // A newer server may send other types of blocks.
      return false;
  }
}

/** The blocks that have something to show to this member now. */
export function shownBlocks(blocks: readonly FeedBlock[], circumstances: Circumstances) {
  return blocks.filter((block) => isShown(block, circumstances));
}
