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
    // The list may contain the same item twice.
    return { key: count === 1 ? String(name) : `${name} ${count}`, item, isLeaving: false };
  });
}

/** Puts removed rows back in place, after the row that was before them. */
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
 * The rows of a list with an exit animation: what is removed from `items` stays for a moment. Draw
 * each row in a `Shrink`:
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

  // Restart the time when the rows change, so that each can finish its animation.
  useTimeout(LEAVING_MS, isAnyLeaving && names, () =>
    setShown((now) => ({ ...now, rows: now.rows.filter(({ isLeaving }) => !isLeaving) })),
  );

  // Rows that stay show their latest data.
  const latest = new Map(rows.map((row) => [row.key, row]));
  return kept.map((row) => latest.get(row.key) ?? row);
}
