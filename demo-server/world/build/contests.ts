/*
 * Turns contest seeds into contests with dates around the given time and the ids of the categories
 * they name.
 */
import { newsPoster, thing } from '../../pictures/addresses.ts';
import type { CompanySeed } from '../companies/seeds.ts';
import type { Contest } from '../contests.ts';
import { DAY } from '../dates.ts';
import type { Category } from '../types.ts';

export const buildContests = (
  { contests, first }: CompanySeed,
  categories: Category[],
  now: number,
): Contest[] =>
  contests.map((seed, index) => {
    // Days count from now: -3 and 4 mean three days ago until four days ahead.
    const [from, until] = seed.days;
    // An unknown category name leaves the list of categories empty.
    return {
      idcontest: first + index + 1,
      type: seed.type,
      title: seed.title.replace('|', ' '),
      poster: newsPoster(seed.emoji, seed.tone, seed),
      picture: thing(seed.emoji, seed.tone),
      from: now + from * DAY,
      until: now + until * DAY,
      categories: categories
        .filter(({ name }) => name === seed.category)
        .map(({ idcategory_store }) => idcategory_store),
      medals: seed.medals ?? null,
    };
  });
