import type { FeedAnswer, RawFeedBlock } from '@/records/feed';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

/** A cache of the home feed, as the server sent it; null until it has sent one. */
interface FeedsData {
  feeds: RawFeedBlock[] | null;
}

const operation = operations<FeedsData>();

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

export const feeds = createDomain(
  { data: { feeds: null } as FeedsData },
  {
    getFeeds: operation<void, FeedAnswer>({
      type: 'feeds/get',
      route: '/Feeds/getListV3',
      mayBeEmpty: true,
      // Don't store an identical list: that would re-render Home.
      apply: ({ data: held }, { data: { response } }) =>
        Array.isArray(response) && !isSame(held.feeds, response)
          ? { data: { feeds: response } }
          : {},
    }),
  },
);
