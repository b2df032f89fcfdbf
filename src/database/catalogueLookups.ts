import type { RawCatalogue } from '@/records/catalogue';
import { list } from '@/records/values';
import { database } from './database';
import { catalogueLists } from './filters';
import type { CategoriesModel, StoredCatalogue, StoredList } from './schema';

/** The lists that were asked for; null until the catalogue has arrived once. */
export type CatalogueLists<Name extends StoredList> = Pick<StoredCatalogue, Name> | null;

export function catalogueOf<Name extends StoredList>(
  rows: readonly CategoriesModel[],
): CatalogueLists<Name> {
  if (!rows.length) return null;
  return Object.fromEntries(rows.map(({ id, entries }) => [id, entries])) as never;
}

/**
 * Reads lists of the stored catalogue once. They are large: only use `useCatalogue`, which follows
 * their changes, where they are shown.
 */
export async function getCatalogue<Name extends StoredList>(
  ...names: [Name, ...Name[]]
): Promise<CatalogueLists<Name>> {
  return catalogueOf(await database.read('categories', catalogueLists(names)));
}

/** The catalogue as the device keeps it. */
export function storedCatalogue(catalogue: RawCatalogue): StoredCatalogue {
  const { categories_products, categories_skills } = catalogue;
  const collections = [...list(categories_products), ...list(categories_skills)]
    .flatMap(({ blocks }) => list(blocks))
    .flatMap((block) => (block.code === 'collections' ? list(block.data) : []));
  return { ...catalogue, collections };
}
