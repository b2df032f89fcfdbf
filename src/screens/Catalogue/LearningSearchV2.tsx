/*
 * Each typed query goes to the paged product search, and the rows found become the listed products
 * that SearchPage draws. The stored catalogue gets the same query, and its matches step in while a
 * request is loading or has a fault and no server result is listed. Coming back online after a
 * fault asks for more.
 */
import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useListedProducts } from '@/components/Learning/useListedProducts';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { ProductSearchAnswer } from '@/records/product';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { usePages } from '@/state/usePages';
import { SearchPage } from './SearchPage';
import { useStoredSearch } from './useStoredSearch';

/** Searches on the server or, without a connection, in the stored catalogue. */
export default function LearningSearchV2() {
  const [query, setQuery] = useState('');
  const found = usePages(
    actions.products.getProductSearch,
    (answer: ProductSearchAnswer) => list(answer.response),
    {
      keyOf: ({ idproduct }) => idproduct,
      totalOf: ({ metadata }) => metadata?.total,
    },
  );
  const { fault, status, items } = found;
  const listed = useListedProducts(items);
  const stored = useStoredSearch(query, fault?.status === 'failed');
  useBackOnline(() => fault && found.more());
  // On return from a product, keep the list until the new results are in.
  useOnFocus(() => query && void found.refresh({ search: query }));

  function search(typed: string) {
    setQuery(typed);
    // The results belong to the previous query.
    found.clear();
    // An emptied field sends no request, and neither does a return to the screen with an empty
    // query.
    if (typed) found.load({ search: typed });
  }

  const isAsking = status === 'loading';
  const isOpen = isAsking || fault !== null;
  // Once loading has ended without a fault, isOpen is false, so a search that found nothing stays
  // empty instead of showing stored matches.
  const results = isOpen && !listed.length ? (stored ?? []) : listed;
  return (
    <SearchPage
      query={query}
      onSearch={search}
      results={results}
      isWaiting={status === 'more' || (isAsking && !results.length)}
      onMore={items.length > 0 ? found.more : undefined}
      fault={fault}
      onRetry={found.more}
    />
  );
}
