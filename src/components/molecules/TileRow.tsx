/*
 * Lays tiles of one fixed size in a horizontal list. The data first goes through a hook that adds
 * a key and a leaving flag to each row; the list draws those rows, and the flag tells the wrapper
 * to shrink a tile. Fixed sizes let the list compute a position without measuring.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/common/List';
import { Shrink } from '@/components/common/Shrink';
import { useRowsWithExit } from '@/components/common/useRowsWithExit';
import { GUTTER, TILE_GAP } from '@/components/layout/measures';

type TileRowProps<Item> = {
  data: readonly Item[];
  keyOf: (item: Item) => string | number;
  /** Size of each tile. */
  width: number;
  height: number;
  renderTile: (item: Item, index: number) => ReactElement | null;
};

/**
 * Tiles that scroll sideways. Only those near the screen are drawn, and a removed one shrinks away.
 */
export function TileRow<Item>({ data, keyOf, width, height, renderTile }: TileRowProps<Item>) {
  const rows = useRowsWithExit(data, keyOf);
  // Tests the rows and not the data, since a tile on its way out still has a row to draw.
  if (rows.length === 0) return null;
  // One step of the list, tile plus gap. It has to match the width and margin set in renderItem,
  // or the computed offsets drift: tile 3 starts at GUTTER + 3 * length.
  const length = width + TILE_GAP;
  return (
    <List
      horizontal
      data={rows}
      keyExtractor={({ key }) => key}
      getItemLayout={(_, index) => ({ index, length, offset: GUTTER + length * index })}
      renderItem={({ item: { item, isLeaving }, index }) => (
        <Shrink horizontal isLeaving={isLeaving}>
          <View style={{ height, marginRight: TILE_GAP, width }}>{renderTile(item, index)}</View>
        </Shrink>
      )}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      // Room for the shadows of the tiles.
      style={[styles.row, { height: height + 2 * REACH }]}
    />
  );
}

/**
 * Added as padding above and below the tiles and taken back by the negative margin. A tile 100
 * high gives a list of 128 that still takes up 100 in the page.
 */
const REACH = 14;

/**
 * The last tile already brings its own gap on the right, so the padding there is smaller by that
 * much and both ends show one GUTTER.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginVertical: -REACH },
  content: { paddingLeft: GUTTER, paddingRight: GUTTER - TILE_GAP, paddingVertical: REACH },
});
