import { useState } from 'react';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { useTimeout } from '@/utils/useTimeout';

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

/** Puts what has left back where it stood: after the row that stood before it. */
function withLeaving<Item>(rows: readonly Row<Item>[], former: readonly Row<Item>[]) {
  const present = new Set(rows.map(({ key }) => key));
  const gone = new Map<string, Row<Item>[]>();
  let before = '';
  for (const row of former) {
    if (present.has(row.key)) before = row.key;
    else gone.set(before, [...(gone.get(before) ?? []), { ...row, isLeaving: true }]);
  }
  return [...(gone.get('') ?? []), ...rows.flatMap((row) => [row, ...(gone.get(row.key) ?? [])])];
}

/**
 * The rows of a list in which nothing disappears at once: what has left `items` stays for a moment.
 * Draw each row in a `Shrink`, which takes it away:
 *
 *     useRowsWithExit(lessons, ({ id }) => id).map(({ key, item, isLeaving }) => (
 *       <Shrink key={key} isLeaving={isLeaving}>…</Shrink>
 *     ))
 */
export function useRowsWithExit<Item>(
  items: readonly Item[],
  keyOf: (item: Item) => string | number,
): readonly Row<Item>[] {
  const isStill = useReducedMotion();
  const rows = rowsOf(items, keyOf);
  const names = rows.map(({ key }) => key).join('\n');
  const [shown, setShown] = useState({ names, rows });
  let kept: readonly Row<Item>[] = shown.rows;
  if (names !== shown.names) {
    kept = isStill ? rows : withLeaving(rows, shown.rows);
    setShown({ names, rows: [...kept] });
  }
  const isAnyLeaving = kept.some(({ isLeaving }) => isLeaving);

  // Each one that leaves takes its time.
  useTimeout(LEAVING_MS, isAnyLeaving && names, () =>
    setShown((now) => ({ ...now, rows: now.rows.filter(({ isLeaving }) => !isLeaving) })),
  );

  // What is still there shows its latest record.
  const latest = new Map(rows.map((row) => [row.key, row]));
  return kept.map((row) => latest.get(row.key) ?? row);
}
