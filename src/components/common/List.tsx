import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

/** To scroll a list from outside. */
export type ListHandle<Row> = FlatList<Row>;

/**
 * The one list for rows that may be many: only those near the screen are drawn. It scrolls by
 * itself, so never put it into a ScrollView of the same direction.
 */
export function List<Row>(props: FlatListProps<Row> & { ref?: Ref<ListHandle<Row>> }) {
  return (
    <FlatList
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      maxToRenderPerBatch={8}
      windowSize={7}
      {...props}
    />
  );
}
