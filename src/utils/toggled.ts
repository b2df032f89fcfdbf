/** Takes it out where it stands among the others, else adds it. `keyOf` tells what is the same. */
export function toggled<Item>(
  items: readonly Item[],
  item: Item,
  keyOf: (item: Item) => unknown = (same) => same,
): Item[] {
  const others = items.filter((other) => keyOf(other) !== keyOf(item));
  return others.length < items.length ? others : [...items, item];
}
