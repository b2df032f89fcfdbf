/** Removes the item if it is in the list, otherwise adds it. `keyOf` identifies an item. */
export function toggled<Item>(
  items: readonly Item[],
  item: Item,
  keyOf: (item: Item) => unknown = (same) => same,
): Item[] {
  const others = items.filter((other) => keyOf(other) !== keyOf(item));
  return others.length < items.length ? others : [...items, item];
}
