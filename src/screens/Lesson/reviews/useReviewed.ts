import { useEffect, useState } from 'react';
import { collectionsOf, getCatalogue } from '@/database/catalogueLookups';
import type { RawCollection } from '@/records/catalogue';
import { useProduct } from '@/state/products/useProduct';
import type { Reviewed } from '../params';

/** The collection as the catalogue holds it; null without one, and until it is found. */
function useCollection(idcollection: number | undefined) {
  const [collection, setCollection] = useState<RawCollection | null>(null);
  useEffect(() => {
    if (idcollection === undefined) return;
    getCatalogue().then((catalogue) => {
      const its = collectionsOf(catalogue).find((entry) => entry.idcollection === idcollection);
      setCollection(its ?? null);
    });
  }, [idcollection]);
  return collection;
}

/** What the reviews are about: its names and its picture, as soon as the device has found them. */
export function useReviewed(about: Reviewed) {
  const isProduct = 'idproduct' in about;
  const product = useProduct(isProduct ? about.idproduct : undefined);
  const collection = useCollection(isProduct ? undefined : about.idcollection);
  return {
    product,
    collection,
    name: product?.name ?? collection?.title,
    brand: product?.brand.name,
    picture: product?.illustration ?? collection?.picture,
  };
}

export type ReviewedThing = ReturnType<typeof useReviewed>;
