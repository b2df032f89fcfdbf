import type { RawCatalogue, RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';
import { database } from './database';
import { catalogueLists } from './filters';
import type { CatalogueList, CategoriesModel } from './schema';

/** The lists that were asked for; null until the catalogue has arrived once. */
export type Catalogue<Name extends CatalogueList> = Pick<RawCatalogue, Name> | null;

export function catalogueOf<Name extends CatalogueList>(
  rows: readonly CategoriesModel[],
): Catalogue<Name> {
  if (!rows.length) return null;
  return Object.fromEntries(rows.map(({ id, entries }) => [id, entries])) as never;
}

/**
 * Lists of the stored catalogue. They are large: read them when something is opened, and follow them
 * with `useCatalogue` only where they are shown.
 */
export async function getCatalogue<Name extends CatalogueList>(
  ...names: [Name, ...Name[]]
): Promise<Catalogue<Name>> {
  return catalogueOf(await database.read('categories', catalogueLists(names)));
}

/** Where the catalogue holds its collections. */
export const WITH_COLLECTIONS = ['categories_products', 'categories_skills'] as const;

/** All collections, those of products first. */
export function collectionsOf(
  catalogue: Catalogue<(typeof WITH_COLLECTIONS)[number]>,
): RawCollection[] {
  return [...list(catalogue?.categories_products), ...list(catalogue?.categories_skills)]
    .flatMap(({ blocks }) => list(blocks))
    .flatMap((block) => (block.code === 'collections' ? list(block.data) : []));
}
