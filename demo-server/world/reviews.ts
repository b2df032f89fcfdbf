import { sum } from './progress.ts';
import type { Company, Review } from './types.ts';

/** A product or a collection; the other one is null. */
export type Reviewed = Pick<Review, 'idproduct' | 'idcollection'>;

export const reviewsOf = ({ reviews }: Company, { idproduct, idcollection }: Reviewed) =>
  reviews.filter(
    (review) => review.idproduct === idproduct && review.idcollection === idcollection,
  );

/** The average stars, to one decimal; 0 if there are no reviews. */
export const average = (reviews: readonly Review[]) =>
  reviews.length ? Math.round((10 * sum(reviews, ({ stars }) => stars)) / reviews.length) / 10 : 0;

/** The average of each product that has reviews. */
export function ratings({ reviews }: Company): Map<number | null, number> {
  const groups = Map.groupBy(reviews, ({ idproduct }) => idproduct);
  return new Map(Array.from(groups, ([idproduct, group]) => [idproduct, average(group)]));
}
