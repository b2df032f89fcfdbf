import type { FlatList } from 'react-native';

/** Only browsers have a wheel; see there. */
export function unblockWheel<Item>(_list: FlatList<Item> | null): void {}
