import { useState } from 'react';
import { SearchPage } from './SearchPage';
import { useCatalogueRequest } from './useCatalogueRequest';
import { useStoredSearch } from './useStoredSearch';

/** Searches the stored catalogue. A link may open this page before there is one: request it. */
export default function LearningSearch() {
  const [query, setQuery] = useState('');
  const { entries, fault, hasFailed, refresh } = useCatalogueRequest('products', false);
  const results = useStoredSearch(query, true);
  const isKnown = entries !== null;
  return (
    <SearchPage
      query={query}
      onSearch={setQuery}
      results={results ?? []}
      isWaiting={query !== '' && !(results && (isKnown || hasFailed))}
      fault={isKnown ? null : fault}
      onRetry={refresh}
    />
  );
}
