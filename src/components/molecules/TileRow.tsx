import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/common/List';
import { GUTTER, TILE_GAP } from '@/components/layout/measures';

type TileRowProps<Item> = {
  data: readonly Item[];
  keyOf: (item: Item) => string | number;
  /** Of every tile. */
  width: number;
  height: number;
  renderTile: (item: Item, index: number) => ReactElement | null;
};

/** Tiles side by side, to be scrolled sideways. Only those near the screen are drawn. */
export function TileRow<Item>({ data, keyOf, width, height, renderTile }: TileRowProps<Item>) {
  if (data.length === 0) return null;
  const length = width + TILE_GAP;
  return (
    <List
      horizontal
      data={data}
      keyExtractor={(item, index) => `${keyOf(item)} ${index}`}
      getItemLayout={(_, index) => ({ index, length, offset: GUTTER + length * index })}
      renderItem={({ item, index }) => (
        <View style={{ height, marginRight: TILE_GAP, width }}>{renderTile(item, index)}</View>
      )}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      // The shadows of the tiles reach beyond them.
      style={[styles.row, { height: height + 2 * REACH }]}
    />
  );
}

const REACH = 14;

const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: -REACH },
  content: { paddingLeft: GUTTER, paddingRight: GUTTER - TILE_GAP, paddingVertical: REACH },
});
