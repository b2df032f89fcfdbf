import { createSelector } from 'reselect';
import { type FeedBlock, feedGenerator } from '@/records/feed';
import { list } from '@/records/values';
import type { RootState } from '@/state/rootReducer';

/** The blocks of Home in their order; null until the server has sent a feed. */
export const feedSelector = createSelector(
  [(state: RootState) => state.feeds.data.feeds],
  (raw): readonly FeedBlock[] | null => {
    if (!raw) return null;
    // If blocks share an id, the last one counts. Those saved by the first release have none.
    const sent = list(raw).filter(({ idfeed_block }) => idfeed_block);
    const blocks = new Map(sent.map((block) => [block.idfeed_block, feedGenerator(block)]));
    return list([...blocks.values()]).sort((one, other) => one.position - other.position);
  },
);
