import { useEffect, useState } from 'react';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** How long a row takes to shrink away. */
export const LEAVING_MS = 250;

type Row<Item> = { key: string; item: Item; isLeaving: boolean };

function rowsOf<Item>(items: readonly Item[], keyOf: (item: Item) => string | number) {
  const counts = new Map<string | number, number>();
  return items.map((item): Row<Item> => {
    const name = keyOf(item);
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    // The same thing may stand there twice.
    return { key: count === 1 ? String(name) : `${name} ${count}`, item, isLeaving: false };
  });
}

/** A list that is made anew with each drawing holds the same things. */
const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((item, at) => item === other[at]);

/** Puts what has left back where it stood: after the row that stood before it. */
function withLeaving<Item>(rows: Row<Item>[], former: readonly Row<Item>[]) {
  const all = [...rows];
  former.forEach((row, at) => {
    if (all.some(({ key }) => key === row.key)) return;
    const before = former[at - 1]?.key;
    const place = all.findIndex(({ key }) => key === before) + 1;
    all.splice(place, 0, { ...row, isLeaving: true });
  });
  return all;
}

/**
 * The rows of a list in which nothing disappears at once: what has left `items` stays for a moment.
 * Draw each row in a `Shrink`, which takes it away:
 *
 *     useLeaving(lessons, ({ id }) => id).map(({ key, item, isLeaving }) => (
 *       <Shrink key={key} isLeaving={isLeaving}>…</Shrink>
 *     ))
 */
export function useLeaving<Item>(
  items: readonly Item[],
  keyOf: (item: Item) => string | number,
): readonly Row<Item>[] {
  const isStill = useReducedMotion();
  const [shown, setShown] = useState(() => ({ items, rows: rowsOf(items, keyOf) }));
  let { rows } = shown;
  if (!isSame(items, shown.items)) {
    rows = rowsOf(items, keyOf);
    if (!isStill) rows = withLeaving(rows, shown.rows);
    setShown({ items, rows });
  }
  const isAnyLeaving = rows.some(({ isLeaving }) => isLeaving);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each one that leaves takes its time
  useEffect(() => {
    if (!isAnyLeaving) return;
    const timer = setTimeout(
      () => setShown((now) => ({ ...now, rows: now.rows.filter(({ isLeaving }) => !isLeaving) })),
      LEAVING_MS,
    );
    return () => clearTimeout(timer);
  }, [isAnyLeaving, shown.items]);

  return rows;
}
