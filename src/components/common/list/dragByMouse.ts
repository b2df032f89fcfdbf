import type { FlatList } from 'react-native';

/** For browsers only; see `dragByMouse.web.ts`. Returns a function that stops it. */
export function dragByMouse<Item>(_list: FlatList<Item> | null): () => void {
  return () => {};
}
