import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { type FoundProduct, useListedProducts } from '@/components/Learning/useListedProducts';
import { noProducts, productsNamed, productsOfKind } from '@/database/filters';
import { useRows } from '@/database/useRows';
import type { ProductSearchAnswer } from '@/records/product';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { matcher } from '@/utils/text';
import type { Slot } from './usePair';

/** Minimum letters and maximum results of a server search for each product. */
const SEARCHES = { one: { minLetters: 3 }, two: { minLetters: 2, limit: 100 } };

export const isComparable = ({ idproduct_template }: FoundProduct) => idproduct_template > 1;

/** Removes duplicates: the device and the server can find the same product. */
function once(products: readonly FoundProduct[]): FoundProduct[] {
  return [...new Map(products.map((product) => [product.idproduct, product])).values()];
}

/**
 * The products to choose from for a slot. If the other slot has a product (`other`), they are of
 * its kind. Stored products appear at once; the server searches too.
 */
export function useCandidates(slot: Slot, other: FoundProduct | null) {
  const [query, setQuery] = useState('');
  const found = usePages(
    actions.products.getProductSearch,
    ({ response }: ProductSearchAnswer) => list(response),
    { keyOf: ({ idproduct }) => idproduct },
  );
  const { minLetters, ...limit } = SEARCHES[slot];
  const template = other && isComparable(other) ? other.idproduct_template : undefined;
  const isShort = query.length < minLetters;
  const typed = isShort ? noProducts : productsNamed(query);
  const { rows, isLoading } = useRows('product', other ? productsOfKind(template) : typed);
  // Keep the previous rows until the new ones have been read.
  const [held, setHeld] = useState(rows);
  if (!isLoading && held !== rows) setHeld(rows);
  const stored = useListedProducts(held.flatMap(({ product }) => product ?? []));
  const sent = useListedProducts(found.items);
  useBackOnline(() => found.fault && found.more());

  const isWanted = matcher(query);
  const named = (products: readonly FoundProduct[]) =>
    products.filter(({ brand, name }) => isWanted(`${brand} ${name}`));
  const isOpen = query !== '' || other !== null;
  const fits = (product: FoundProduct) =>
    isComparable(product) &&
    (!other || (product.idproduct_template === template && product.idproduct !== other.idproduct));

  return {
    query,
    found,
    minLetters,
    candidates: isOpen
      ? once([...named(stored), ...(isShort ? named(sent) : sent)]).filter(fits)
      : [],
    search(text: string) {
      setQuery(text);
      if (text.length >= minLetters)
        void found.load({ search: text, module: 'comparator', ...limit });
      // With one product chosen, the last answer can still contain similar ones.
      else if (!other) found.clear();
    },
    /** Clears the search text, but keeps the products found for the next slot. */
    endSearch: () => setQuery(''),
  };
}
