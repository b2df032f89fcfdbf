import type { CompanySeed } from '../companies/seeds.ts';
import { productNamed } from '../lookups.ts';
import type { Collection, Company } from '../types.ts';

export function buildCollections(
  { first, collections }: CompanySeed,
  { products: all, categories }: Pick<Company, 'products' | 'categories'>,
): Collection[] {
  return collections.flatMap(({ title, description, products: names, category }, index) => {
    const products = names.map((name) => productNamed(all, name));
    const [main] = products;
    const place = categories.find(({ name }) => name === category) ?? main;
    if (!main?.idlesson || !place) return [];
    return {
      idcollection: first + index + 1,
      idcategory_store: place.idcategory_store,
      title,
      description,
      idlesson: main.idlesson,
      idproducts: products.map(({ idproduct }) => idproduct),
      likes: 18 - 5 * index,
    };
  });
}
