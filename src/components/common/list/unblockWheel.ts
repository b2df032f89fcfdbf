import type { FlatList } from 'react-native';

/** For browsers only; see `unblockWheel.web.ts`. */
export function unblockWheel<Item>(_list: FlatList<Item> | null): void {}
