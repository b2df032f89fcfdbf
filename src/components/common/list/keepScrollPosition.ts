import type { FlatList } from 'react-native';

/** Only browsers forget it; see there. Gives the way to stop. */
export function keepScrollPosition<Item>(_list: FlatList<Item> | null): () => void {
  return () => {};
}
