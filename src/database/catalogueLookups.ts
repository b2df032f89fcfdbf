import type { RawCatalogue, RawCatalogueCategory, RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';
import { database } from './database';

/*
 * What the stored catalogue knows, by id. It is large: read it when something is opened, and
 * follow it with `useCatalogue` only where it is shown.
 */

async function listOf<Name extends keyof RawCatalogue>(name: Name) {
  const [catalogue] = await database.read('categories');
  return catalogue ? list<RawCatalogue[Name][number]>(catalogue[name]) : [];
}

/** Without product categories there is nothing to learn yet. */
export async function getProductCategories(): Promise<RawCatalogueCategory[]> {
  return listOf('categories_products');
}

/** The collection that a lesson belongs to. */
export function collectionOf(
  categories: readonly RawCatalogueCategory[],
  idlesson: number | undefined,
): RawCollection | undefined {
  return categories
    .flatMap(({ blocks }) => list(blocks))
    .flatMap((block) => (block.code === 'collections' ? list(block.data) : []))
    .find(({ lesson }) => lesson && lesson.idlesson === idlesson);
}

export async function getBrand(idbrand: number | undefined) {
  return (await listOf('brands')).find((brand) => brand.idbrand === idbrand);
}

/** A category of products, else one of skills. */
export async function getCategory(idcategory_store: number | undefined) {
  const categories = [...(await listOf('products')), ...(await listOf('skills'))];
  return categories.find((category) => category.idcategory_store === idcategory_store);
}
