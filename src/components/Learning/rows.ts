import type { RawCatalogueItem } from '@/records/catalogue';
import { list } from '@/records/values';

/** The lesson that a product is learnt by. */
export const lessonOf = ({ lessons }: RawCatalogueItem) => list(lessons)[0]?.idlesson;

/** Two to a row. */
export function pairsOf<T>(items: readonly T[]): T[][] {
  return items.flatMap((_, index) => (index % 2 ? [] : [items.slice(index, index + 2)]));
}

/** Two lessons to a row, and under them each product without one by itself. */
export function rowsOf(items: readonly RawCatalogueItem[]): RawCatalogueItem[][] {
  const withLesson = items.filter((item) => lessonOf(item) !== undefined);
  const others = items.filter((item) => lessonOf(item) === undefined);
  return [...pairsOf(withLesson), ...others.map((item) => [item])];
}

/** A row has two cards with pictures: several at once would hold up the finger that scrolls. */
export const ROW_BY_ROW = { initialNumToRender: 4, maxToRenderPerBatch: 1 };
