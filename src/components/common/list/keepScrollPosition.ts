import type { FlatList } from 'react-native';

/** For browsers only; see `keepScrollPosition.web.ts`. Returns a function that stops it. */
export function keepScrollPosition<Item>(_list: FlatList<Item> | null): () => void {
  return () => {};
}
