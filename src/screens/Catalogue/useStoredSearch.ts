import { useEffect, useState } from 'react';
import { database } from '@/database/database';
import type { RawCatalogueItem } from '@/records/catalogue';
import { searchable } from './searchCatalogue';

type Find = (query: string) => readonly RawCatalogueItem[];

/** Searches the catalogue that the device holds. It is large, so it is read only once `isWanted`. */
export function useStoredSearch(isWanted: boolean): Find | null {
  const [find, setFind] = useState<Find | null>(null);

  useEffect(() => {
    if (!isWanted) return;
    database.read('categories').then(
      ([catalogue]) => setFind(() => searchable(catalogue)),
      () => setFind(() => () => []),
    );
  }, [isWanted]);

  return find;
}
