import { useProduct } from '@/state/products/useProduct';
import type { Reviewed } from '../params';
import { useListedCollection } from '../useListedCollection';

/**
 * Name, brand and picture of what is reviewed, as soon as the device has them. `total`: the current
 * number of reviews.
 */
export function useReviewed(about: Reviewed, total?: number) {
  const isProduct = 'idproduct' in about;
  const product = useProduct(isProduct ? about.idproduct : undefined);
  const collection = useListedCollection(isProduct ? undefined : about.idcollection, total);
  const opened = isProduct ? undefined : about;
  return {
    product,
    collection,
    name: product?.name ?? collection?.title ?? opened?.collectiontitle,
    brand: product?.brand.name,
    picture: product?.illustration ?? collection?.picture ?? opened?.collectionpicture,
  };
}

export type ReviewedThing = ReturnType<typeof useReviewed>;
