import type { FlatList, HostInstance } from 'react-native';

/** For browsers only; see `passFocus.web.ts`. Phones move the focus themselves. */
export function passFocus(_row: HostInstance | null): void {}

/** For browsers only; see `passFocus.web.ts`. Returns a function that stops it. */
export function moveFocusWithScroll<Item>(_list: FlatList<Item> | null): () => void {
  return () => {};
}
