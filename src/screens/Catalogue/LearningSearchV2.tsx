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

/** Searches with the server's help, and without a connection in what the device knows. */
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
  // Back from a product, the list stays until the server has told anew.
  useOnFocus(() => query && void found.refresh({ search: query }));

  function search(typed: string) {
    setQuery(typed);
    // What was found for the word before is no answer to this one.
    found.clear();
    if (typed) found.load({ search: typed });
  }

  const isAsking = status === 'loading';
  const isOpen = isAsking || fault !== null;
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
