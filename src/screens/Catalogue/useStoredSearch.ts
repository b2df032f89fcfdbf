import { useDeferredValue, useEffect, useState } from 'react';
import { getCatalogue } from '@/database/catalogueLookups';
import { database } from '@/database/database';
import type { RawCatalogueItem } from '@/records/catalogue';
import { searchable } from './searchCatalogue';

type Find = (query: string) => readonly RawCatalogueItem[];

/**
 * What the device's own catalogue has for a search; null until it is read. It is large, so that
 * begins once it `isWanted`. The letters typed are drawn first, and then what they find.
 */
export function useStoredSearch(query: string, isWanted: boolean) {
  const [find, setFind] = useState<Find | null>(null);
  const [isRead, setIsRead] = useState(false);
  const wanted = useDeferredValue(query);
  // Once: each letter typed without a connection is a new wish.
  const isMissing = isWanted && !isRead;

  // Who has followed a link is here before the catalogue.
  useEffect(() => database.watch('categories', () => setIsRead(false)), []);

  useEffect(() => {
    if (!isMissing) return;
    const keep = (found: Find) => {
      setFind(() => found);
      setIsRead(true);
    };
    getCatalogue('products', 'brands', 'skills').then(
      (catalogue) => keep(searchable(catalogue)),
      () => keep(() => []),
    );
  }, [isMissing]);

  return find?.(wanted) ?? null;
}
