import type { CatalogueLists } from '@/database/catalogueLookups';
import type { RawCatalogueItem } from '@/records/catalogue';

import { list } from '@/records/values';
import { normalize } from '@/utils/text';

type Searched = CatalogueLists<'products' | 'brands' | 'skills'>;

/** Every product once, in the catalogue's order, with its normalised brand and name. */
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

/** Normalises the catalogue once, so that each search is fast. */
export function createSearch(catalogue: Searched) {
  const index = indexOf(catalogue);
  const find = (wanted: string) =>
    wanted ? index.filter(({ texts }) => texts.some((text) => text.includes(wanted))) : [];

  return (query: string): RawCatalogueItem[] => {
    const typed = normalize(query);
    const found = find(typed);
    // Keyboards add a space after a word: if nothing matches, search without it.
    return (found.length ? found : find(typed.trimEnd())).map(({ item }) => item);
  };
}
