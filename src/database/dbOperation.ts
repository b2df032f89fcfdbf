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
 * All that writes the local tables. A writer makes its change whole or not at all; given nothing,
 * it leaves its table as it is.
 */

type Sent<T> = T | null | undefined;

/** Removes what belongs to one member of one company: for whenever somebody leaves. */
export function cleanDatabase(): Promise<void> {
  writtenFrom = undefined;
  return database.write(
    { table: 'categories', rows: [], remove: 'others' },
    { table: 'lesson', rows: [], remove: 'others' },
  );
}

/** The answer that the stored catalogue comes from. */
let writtenFrom: string | undefined;

/** Whether the tables hold just what this answer brings: then it need not be read. */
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

/** Keeps what product pages told, but of nobody's own review. */
export async function createProducts(pages: Sent<readonly RawProductPage[]>): Promise<void> {
  const sent = list(pages);
  const rows = rowsOf(
    sent,
    ({ idproduct }) => rowKey('product', idproduct),
    (page, id) => ({
      ...page,
      id,
      comment: null,
      // With its brand's name, as in the launch.
      product: { ...page.product, brand: page.brand?.brand ?? '' },
      words: wordsOf(page.brand?.brand, page.product?.name),
    }),
  );
  if (rows.length) await database.write({ table: 'product', rows });
  await createLessons(sent.flatMap(({ lessons }) => list(lessons)));
}

/** Keeps lessons with their steps and statistics. */
export async function createLessons(pages: Sent<readonly RawLessonPage[]>): Promise<void> {
  const rows = rowsOf(
    list(pages),
    ({ lesson }) => rowKey('lesson', lesson?.idlesson),
    (page, id) => ({ id, page }),
  );
  if (rows.length) await database.write({ table: 'lesson', rows });
}

/**
 * Keeps the launch's products, and of each what only its page told. Products that are "off" go;
 * with `isWholeList` (the launch was asked for everything) also those that it doesn't name.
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
