import type { FlatList } from 'react-native';

/** Only browsers have a wheel; see there. */
export function freeWheel<Item>(_list: FlatList<Item> | null): void {}
