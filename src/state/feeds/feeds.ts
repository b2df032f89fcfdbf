import { createFeed2 } from '@/database/dbOperation';
import { type FeedAnswer, type FeedBlock, feedGenerator } from '@/records/feed';
import { list } from '@/records/values';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

/** A cache. The home screen draws the blocks of the local table `feed`. */
interface FeedsData {
  feeds: FeedBlock[] | null;
}

const operation = operations<FeedsData>();

export const feeds = createDomain(
  { data: { feeds: null } as FeedsData },
  {
    getFeeds: operation<void, FeedAnswer>({
      type: 'feeds/get',
      route: '/Feeds/getListV3',
      apply: (_slice, { data }) => ({ data: { feeds: list(data.response?.map(feedGenerator)) } }),
      refuse: () => ({ data: { feeds: [] } }),
      after: ({ data }) => createFeed2(data.response),
    }),
  },
);
