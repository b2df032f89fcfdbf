import type { RawCatalogueItem } from '@/records/catalogue';
import { list } from '@/records/values';

/** Id of the lesson about a product. */
export const lessonOf = ({ lessons }: RawCatalogueItem) => list(lessons)[0]?.idlesson;

/** Splits a list into rows of two. */
export function pairsOf<T>(items: readonly T[]): T[][] {
  return items.flatMap((_, index) => (index % 2 ? [] : [items.slice(index, index + 2)]));
}

/** Rows of two products with a lesson, then one row for each product without. */
export function rowsOf(items: readonly RawCatalogueItem[]): RawCatalogueItem[][] {
  const withLesson = items.filter((item) => lessonOf(item) !== undefined);
  const others = items.filter((item) => lessonOf(item) === undefined);
  return [...pairsOf(withLesson), ...others.map((item) => [item])];
}

/** Render row by row: several rows of pictures at once would make scrolling stutter. */
export const ROW_BY_ROW = { initialNumToRender: 4, maxToRenderPerBatch: 1 };
