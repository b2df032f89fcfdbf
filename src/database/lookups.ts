import { database } from './database';
import { productsById, productsByLesson } from './filters';
import type { ProductModel } from './schema';

/*
 * Product rows by value. The launch's products are found here and nowhere else: the store doesn't
 * keep them. A component that shows them follows them with `useRows` instead.
 */

type Found = Promise<ProductModel[] | null>;

async function orNull(rows: Promise<ProductModel[]>): Found {
  const found = await rows;
  return found.length ? found : null;
}

/**
 * False where the products have yet to come: after a first start, a broken file, or in a second
 * browser tab. The next launch must then ask for everything, not only for changes.
 */
export async function hasProducts(): Promise<boolean> {
  return (await database.count('product')) > 0;
}

export async function getProduct(idproduct?: number | null): Promise<ProductModel | null> {
  const rows = await database.read('product', productsById([idproduct ?? Number.NaN]));
  return rows[0] ?? null;
}

export function getProductAll(): Promise<ProductModel[]> {
  return database.read('product');
}

export function getProductList(ids: readonly number[]): Found {
  return orNull(database.read('product', productsById(ids)));
}

/** Searches the ids, whatever its name says. */
export function getProductWithEan(digits: string | number): Found {
  const isLike = ({ idproduct }: ProductModel) => String(idproduct).includes(String(digits));
  return orNull(getProductAll().then((rows) => rows.filter(isLike)));
}

export function getProductWithIDS(ids: readonly number[]): Found {
  return orNull(database.read('product', { column: 'product', member: 'idproduct', values: ids }));
}

export async function getProductWithIDLesson(idlesson: number): Promise<ProductModel | null> {
  return (await getProductListWithIDLesson(idlesson))[0] ?? null;
}

export function getProductListWithIDLesson(idlesson: number): Promise<ProductModel[]> {
  return database.read('product', productsByLesson([idlesson]));
}
