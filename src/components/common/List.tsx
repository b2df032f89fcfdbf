import { FlatList, type FlatListProps } from 'react-native';

/**
 * The one list for rows that may be many: only those near the screen are drawn. It scrolls by
 * itself, so never put it into a ScrollView of the same direction.
 */
export function List<Row>(props: FlatListProps<Row>) {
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
