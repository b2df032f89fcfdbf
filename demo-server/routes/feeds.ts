/*
 * Answers with the feed built for this member from the feed blocks the world holds.
 */
import { rawFeed } from '../answers/feed.ts';
import { memberRoute, type Route } from '../http/route.ts';

export const feedRoutes: Route[] = [
  memberRoute('/Feeds/getListV3', {}, (_, { world, company, member }) => ({
    response: rawFeed(company, member, world.feedBlocks),
  })),
];
