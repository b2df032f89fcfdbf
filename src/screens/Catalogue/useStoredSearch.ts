import { useDeferredValue, useEffect, useState } from 'react';
import { getCatalogue } from '@/database/catalogueLookups';
import { database } from '@/database/database';
import type { RawCatalogueItem } from '@/records/catalogue';
import { createSearch } from './searchCatalogue';

type Find = (query: string) => readonly RawCatalogueItem[];

/**
 * Searches the stored catalogue; null until it has been read. As it is large, it is only read once
 * `isWanted`. Typed letters are drawn before their results.
 */
export function useStoredSearch(query: string, isWanted: boolean) {
  const [changes, setChanges] = useState(0);
  /** The search index, and the catalogue version it was built from. */
  const [read, setRead] = useState<{ find: Find; changes: number } | null>(null);
  const wanted = useDeferredValue(query);
  // Read the catalogue once per version, not for every letter typed.
  const isMissing = isWanted && read?.changes !== changes;

  useEffect(() => database.watch('categories', () => setChanges((count) => count + 1)), []);

  useEffect(() => {
    if (!isMissing) return;
    const keep = (find: Find) => setRead({ find, changes });
    getCatalogue('products', 'brands', 'skills').then(
      (catalogue) => keep(createSearch(catalogue)),
      () => keep(() => []),
    );
  }, [isMissing, changes]);

  return read?.find(wanted) ?? null;
}
