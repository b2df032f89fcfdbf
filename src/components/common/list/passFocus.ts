import type { FlatList, HostInstance } from 'react-native';

/** Phones lead screen readers on by themselves; see there. */
export function passFocus(_row: HostInstance | null): void {}

/** Phones scroll by finger, wherever a screen reader is; see there. Gives the way to stop. */
export function moveFocusWithScroll<Item>(_list: FlatList<Item> | null): () => void {
  return () => {};
}
