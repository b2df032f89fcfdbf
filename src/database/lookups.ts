import type { RawLessonPage } from '@/records/lessonPage';
import { database } from './database';
import { lessonById, productsById, productsByLesson } from './filters';
import type { ProductModel } from './schema';

/*
 * Reads rows once. The launch's products are only in the database, not in the store. Components
 * that show them use `useRows` instead, which follows changes.
 */

/**
 * False after a first start or a broken file, and in a second browser tab. The next launch must
 * then request everything, not only changes.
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

/** A lesson with its steps; null until its page, or its product's page, has been opened. */
export async function getLesson(idlesson: number | undefined): Promise<RawLessonPage | null> {
  const [row] = await database.read('lesson', lessonById(idlesson));
  return row?.page ?? null;
}
