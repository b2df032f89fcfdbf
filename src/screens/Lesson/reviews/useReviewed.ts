import { useProduct } from '@/state/products/useProduct';
import type { Reviewed } from '../params';
import { useListedCollection } from '../useListedCollection';

/** What the reviews are about: its names and its picture, as soon as the device has found them. */
export function useReviewed(about: Reviewed) {
  const isProduct = 'idproduct' in about;
  const product = useProduct(isProduct ? about.idproduct : undefined);
  const collection = useListedCollection(isProduct ? undefined : about.idcollection);
  return {
    product,
    collection,
    name: product?.name ?? collection?.title,
    brand: product?.brand.name,
    picture: product?.illustration ?? collection?.picture,
  };
}

export type ReviewedThing = ReturnType<typeof useReviewed>;
