import { useState } from 'react';
import { SearchPage } from './SearchPage';
import { useStoredSearch } from './useStoredSearch';

/** Searches what the device knows of the catalogue. */
export default function LearningSearch() {
  const [query, setQuery] = useState('');
  const results = useStoredSearch(query, true);
  return (
    <SearchPage
      query={query}
      onSearch={setQuery}
      results={results ?? []}
      isWaiting={query !== '' && !results}
    />
  );
}
