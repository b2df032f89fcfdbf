import type { FlatList } from 'react-native';

/** Only browsers have a mouse; see there. Gives the way to stop. */
export function dragByMouse<Item>(_list: FlatList<Item> | null): () => void {
  return () => {};
}
