import { useDeferredValue, useEffect, useState } from 'react';
import { getCatalogue } from '@/database/catalogueLookups';
import { database } from '@/database/database';
import type { RawCatalogueItem } from '@/records/catalogue';
import { createSearch } from './searchCatalogue';

type Find = (query: string) => readonly RawCatalogueItem[];

/**
 * What the device's own catalogue has for a search; null until it is read. It is large, so that
 * begins once it `isWanted`. The letters typed are drawn first, and then what they find.
 */
export function useStoredSearch(query: string, isWanted: boolean) {
  const [changes, setChanges] = useState(0);
  /** Of the catalogue after so many changes. */
  const [read, setRead] = useState<{ find: Find; changes: number } | null>(null);
  const wanted = useDeferredValue(query);
  // Once: each letter typed without a connection is a new wish.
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
