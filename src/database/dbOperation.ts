import type { RawCatalogue } from '@/records/catalogue';
import type { RawLessonPage } from '@/records/lessonPage';
import type { RawLaunchProduct } from '@/records/product';
import type { RawProductPage } from '@/records/productPage';
import { list } from '@/records/values';
import { storedCatalogue } from './catalogueLookups';
import { database } from './database';
import { rowKey } from './filters';
import { productRows, rowsOf, wordsOf } from './rows';
import { type CategoriesModel, catalogueListNames } from './schema';

/*
 * All functions that write the local tables. Each writes a table completely or not at all, and
 * leaves it alone if it is given nothing.
 */

type Sent<T> = T | null | undefined;

/** Deletes what belongs to one member. Call it whenever a member leaves. */
export function cleanDatabase(): Promise<void> {
  writtenFrom = undefined;
  return database.write(
    { table: 'categories', rows: [], remove: 'others' },
    { table: 'lesson', rows: [], remove: 'others' },
  );
}

/** The answer that the stored catalogue comes from. */
let writtenFrom: string | undefined;

/** Whether the stored catalogue comes from this very answer, which then needn't be parsed. */
export const holdsCatalogue = async (answer: string): Promise<boolean> =>
  answer === writtenFrom && (await database.count('categories')) > 0;

export async function createCategories(
  catalogue: Sent<RawCatalogue>,
  answer?: string,
): Promise<void> {
  if (!catalogue) return;
  writtenFrom = answer;
  const lists = storedCatalogue(catalogue);
  const rows = catalogueListNames.map((id) => ({ id, entries: list<unknown>(lists[id]) }));
  await database.write({ table: 'categories', rows: rows as CategoriesModel[], remove: 'others' });
}

/** Stores product pages, without the member's own review. */
export async function createProducts(pages: Sent<readonly RawProductPage[]>): Promise<void> {
  const sent = list(pages);
  const rows = rowsOf(
    sent,
    ({ idproduct }) => rowKey('product', idproduct),
    (page, id) => ({
      ...page,
      id,
      comment: null,
      // Add the brand's name, as in the launch.
      product: { ...page.product, brand: page.brand?.brand ?? '' },
      words: wordsOf(page.brand?.brand, page.product?.name),
    }),
  );
  if (rows.length) await database.write({ table: 'product', rows });
  await createLessons(sent.flatMap(({ lessons }) => list(lessons)));
}

/** Stores lessons with their steps and statistics. */
export async function createLessons(pages: Sent<readonly RawLessonPage[]>): Promise<void> {
  const rows = rowsOf(
    list(pages),
    ({ lesson }) => rowKey('lesson', lesson?.idlesson),
    (page, id) => ({ id, page }),
  );
  if (rows.length) await database.write({ table: 'lesson', rows });
}

/**
 * Stores the launch's products, and keeps the fields that only their pages have. Removes products
 * that are "off" and, with `isWholeList` (a full launch), those that it doesn't list.
 */
export async function createProduct3(
  products: Sent<readonly RawLaunchProduct[]>,
  { isWholeList = false } = {},
): Promise<void> {
  if (!products) return;
  const isOff = (product: RawLaunchProduct) => product.status === 'off';
  const sent = list(products);
  await database.write({
    table: 'product',
    rows: productRows(sent.filter((product) => !isOff(product))),
    columns: ['idproduct', 'brand', 'product', 'description', 'words'],
    remove: isWholeList ? 'others' : productRows(sent.filter(isOff)).map(({ id }) => id),
  });
}
