import type { CompanySeed } from '../companies/seeds.ts';
import { DAY } from '../dates.ts';
import { productNamed } from '../lookups.ts';
import type { Collection, Company, Lesson } from '../types.ts';

/** Ids of the collections' lessons start here, after those of the products' lessons. */
const LESSON_IDS = 90_000;

export function buildCollections(
  { first, collections }: CompanySeed,
  { products: all, categories }: Pick<Company, 'products' | 'categories'>,
): Collection[] {
  return collections.flatMap(({ title, description, products: names, category }, index) => {
    const products = names.map((name) => productNamed(all, name));
    const [main] = products;
    const place = categories.find(({ name }) => name === category) ?? main;
    if (!main || !place) return [];
    return {
      idcollection: first + index + 1,
      idcategory_store: place.idcategory_store,
      title,
      description,
      idlesson: first + LESSON_IDS + index + 1,
      idproducts: products.map(({ idproduct }) => idproduct),
      likes: 18 - 3 * index,
    };
  });
}

/** Each collection has its own lesson, with the video of its first product. */
export function collectionLessons(collections: Collection[], lessons: Lesson[]): Lesson[] {
  return collections.flatMap(({ idlesson, title, idproducts }) => {
    const main = lessons.find(({ idproduct }) => idproduct === idproducts[0]);
    if (!main) return [];
    // Collections are older than the products' lessons, so that the lessons appear as new.
    const released = main.released - 400 * DAY;
    return { ...main, idlesson, title, released, likes: 0, video: { likes: 0, views: 0 } };
  });
}
