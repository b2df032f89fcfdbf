import type { FeedAnswer, RawFeedBlock } from '@/records/feed';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';
import { isSame } from '@/utils/isSame';

/** A cache of the home feed, as the server sent it; null until it has sent one. */
interface FeedsData {
  feeds: RawFeedBlock[] | null;
}

const operation = operations<FeedsData>();

export const feeds = createDomain(
  { data: { feeds: null } as FeedsData },
  {
    getFeeds: operation<void, FeedAnswer>({
      type: 'feeds/get',
      route: '/Feeds/getListV3',
      mayBeEmpty: true,
      apply({ data: held }, { data: { response } }) {
        // Without a list, the last feed stays. Some servers send none if there are no blocks.
        const feeds = Array.isArray(response) ? response : (held.feeds ?? []);
        // Don't store an identical list: that would re-render Home.
        return isSame(held.feeds, feeds) ? {} : { data: { feeds } };
      },
    }),
  },
);
