/*
 * Makes up the reviews of a company in two passes: first those written for particular products or
 * collections, then a random number for other products, drawn from a common pool of texts. Both
 * passes go through `draft`, and the list is then sorted by time and numbered. All random numbers
 * come from one generator with a fixed seed, so the order of draws matters for repeatable results.
 */
import type { CompanySeed, ReviewSeed } from '../companies/seeds.ts';
import { DAY, HOUR } from '../dates.ts';
import type { Reviewed } from '../reviews.ts';
import { seededRandom } from '../seededRandom.ts';
import type { Company, Review } from '../types.ts';

/**
 * The id is missing until all reviews are sorted, because it follows from their order.
 */
type Draft = Omit<Review, 'idcomment'>;

/** In a huge catalogue, members only review the first products. */
const KNOWN = 120;
/**
 * Excluded as a limit: a product gets 0 to 8 reviews.
 */
const MOST = 9;

export function buildReviews(
  company: Company,
  { first, reviews, topics }: CompanySeed,
  firstId: number,
  now: number,
): Review[] {
  const random = seededRandom(first + 17);
  const below = (limit: number) => Math.floor(random() * limit);
  const authors = company.members.filter(
    ({ firstLogin, type }) => !firstLogin && type === 'public',
  );
  const ids = new Map(company.labels.map(({ name, idlabel }) => [name, idlabel]));

  function draft(about: Reviewed, seed: ReviewSeed, author: number, at: number): Draft {
    const [stars, text, ...labels] = seed;
    // The position wraps around at the end of the authors. Without any author the remainder is
    // NaN, and the id falls back to 0.
    const idmember = authors[author % authors.length]?.idmember ?? 0;
    // Names of labels that the company doesn't have are dropped silently.
    const chosen = labels.flatMap((name) => ids.get(name) ?? []);
    // A review without text has no likes and uses up no random number.
    const likes = text ? below(12) : 0;
    return { ...about, idmember, stars, text, labels: chosen, reply: null, likes, at };
  }

  const written = topics.flatMap(({ about: name, reviews: seeds, replies }) => {
    const idproduct = company.products.find((entry) => entry.name === name)?.idproduct ?? null;
    const idcollection =
      company.collections.find((entry) => entry.title === name)?.idcollection ?? null;
    // The two are equal only if both are null, that is, if neither a product nor a collection has
    // this name.
    if (idproduct === idcollection) throw new Error(`There is nothing called "${name}"`);
    return seeds.map((seed, index) => {
      // Start with the second member: the first one hasn't reviewed these products yet.
      const review = draft({ idproduct, idcollection }, seed, index + 1, now - index * 61 * HOUR);
      return { ...review, reply: replies[index] ?? null };
    });
  });

  const covered = new Set(written.map(({ idproduct }) => idproduct));
  const others = company.products
    .slice(0, KNOWN)
    .filter(({ idproduct, price }) => price !== null && !covered.has(idproduct))
    .flatMap(({ idproduct }) => {
      const [author, text] = [below(authors.length), below(reviews.length)];
      // Limited by authors and texts, so that nobody reviews a product twice and no text repeats
      // there, even when the positions wrap around.
      const count = Math.min(below(MOST), authors.length, reviews.length);
      const about = { idproduct, idcollection: null };
      return Array.from({ length: count }, (_, index) => {
        const seed = reviews[(text + index) % reviews.length] as ReviewSeed;
        return draft(about, seed, author + index, now - below(300) * DAY);
      });
    });

  // Newest first, with the highest id on top: three reviews from `firstId` 100 get 103, 102 and
  // 101.
  return [...written, ...others]
    .sort((one, other) => other.at - one.at)
    .map((review, index, list) => ({ ...review, idcomment: firstId + list.length - index }));
}
