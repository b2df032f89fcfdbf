import type { Catalogue } from '@/database/catalogueLookups';
import type { RawCatalogueItem } from '@/records/catalogue';

import { list } from '@/records/values';
import { normalize } from '@/utils/text';

type Searched = Catalogue<'products' | 'brands' | 'skills'>;

/** Every product once, by its first place in the catalogue, with the folded texts it is found by. */
function indexOf(catalogue: Searched) {
  const categories = [catalogue?.products, catalogue?.brands, catalogue?.skills].flatMap(list);
  const found = new Map<number, { item: RawCatalogueItem; texts: string[] }>();
  for (const { products_lessons, products } of categories) {
    for (const item of [...list(products_lessons), ...list(products)]) {
      if (found.has(item.idproduct)) continue;
      const texts = [item.brand, item.name].flatMap((text) => normalize(String(text ?? '')) || []);
      found.set(item.idproduct, { item, texts });
    }
  }
  return [...found.values()];
}

/** Folds the catalogue once; then each search is a matter of a moment. */
export function createSearch(catalogue: Searched) {
  const index = indexOf(catalogue);
  const find = (wanted: string) =>
    wanted ? index.filter(({ texts }) => texts.some((text) => text.includes(wanted))) : [];

  return (query: string): RawCatalogueItem[] => {
    const typed = normalize(query);
    const found = find(typed);
    // Keyboards put a blank behind a word, which may be the last of its name.
    return (found.length ? found : find(typed.trimEnd())).map(({ item }) => item);
  };
}
