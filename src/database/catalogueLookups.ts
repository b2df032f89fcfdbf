import type { RawCatalogue, RawCollection } from '@/records/catalogue';
import { list } from '@/records/values';
import { database } from './database';

/**
 * The stored catalogue; null until it has arrived once. It is large: read it when something is
 * opened, and follow it with `useCatalogue` only where it is shown.
 */
export async function getCatalogue(): Promise<RawCatalogue | null> {
  const [catalogue] = await database.read('categories');
  return catalogue ?? null;
}

/** All collections, those of products first. */
export function collectionsOf(catalogue: RawCatalogue | null): RawCollection[] {
  return [...list(catalogue?.categories_products), ...list(catalogue?.categories_skills)]
    .flatMap(({ blocks }) => list(blocks))
    .flatMap((block) => (block.code === 'collections' ? list(block.data) : []));
}
