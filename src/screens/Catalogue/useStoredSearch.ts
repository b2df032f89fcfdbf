import { useEffect, useState } from 'react';
import { getCatalogue } from '@/database/catalogueLookups';
import type { RawCatalogueItem } from '@/records/catalogue';
import { searchable } from './searchCatalogue';

type Find = (query: string) => readonly RawCatalogueItem[];

/** Searches the catalogue that the device holds. It is large, so it is read only once `isWanted`. */
export function useStoredSearch(isWanted: boolean): Find | null {
  const [find, setFind] = useState<Find | null>(null);

  useEffect(() => {
    if (!isWanted) return;
    getCatalogue('products', 'brands', 'skills').then(
      (catalogue) => setFind(() => searchable(catalogue)),
      () => setFind(() => () => []),
    );
  }, [isWanted]);

  return find;
}
