import type { RawLessonPage } from '@/records/lessonPage';
import { database } from './database';
import { lessonById, productsById, productsByLesson } from './filters';
import type { ProductModel } from './schema';

/*
 * Product rows by value. The launch's products are found here and nowhere else: the store doesn't
 * keep them. A component that shows them follows them with `useRows` instead.
 */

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

export async function getProductWithIDLesson(idlesson: number): Promise<ProductModel | null> {
  const rows = await database.read('product', productsByLesson([idlesson]));
  return rows[0] ?? null;
}

/** A lesson with its steps, once its page or its product's was open. */
export async function getLesson(idlesson: number | undefined): Promise<RawLessonPage | null> {
  const [row] = await database.read('lesson', lessonById(idlesson));
  return row?.page ?? null;
}
