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
import type { Place } from './usePair';

/** How the server is searched for the one and for the other product. */
const SEARCHES = { one: { least: 3 }, two: { least: 2, limit: 100 } };

export const isComparable = ({ idproduct_template }: FoundProduct) => idproduct_template > 1;

/** The same product comes from the device and from the server. */
function once(products: readonly FoundProduct[]): FoundProduct[] {
  return [...new Map(products.map((product) => [product.idproduct, product])).values()];
}

/**
 * What can be chosen for a place, `other` being the product in the other one: products of its kind,
 * or else of the name that is typed, come from the device at once, and the server searches too.
 */
export function useCandidates(place: Place, other: FoundProduct | null) {
  const [query, setQuery] = useState('');
  const found = usePages(
    actions.products.getProductSearch,
    ({ response }: ProductSearchAnswer) => list(response),
    { keyOf: ({ idproduct }) => idproduct },
  );
  const { least, ...limit } = SEARCHES[place];
  const template = other && isComparable(other) ? other.idproduct_template : undefined;
  const isShort = query.length < least;
  const typed = isShort ? noProducts : productsNamed(query);
  const { rows, isLoading } = useRows('product', other ? productsOfKind(template) : typed);
  // Those of the letters before stay until the next ones are read.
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
    least,
    candidates: isOpen
      ? once([...named(stored), ...(isShort ? named(sent) : sent)]).filter(fits)
      : [],
    search(text: string) {
      setQuery(text);
      if (text.length >= least) void found.load({ search: text, module: 'comparator', ...limit });
      // Beside another product the last answer still offers what is like it.
      else if (!other) found.clear();
    },
    /** The pair has changed: what was found stands by for the place that is chosen for now. */
    endSearch: () => setQuery(''),
  };
}
