/*
 * Lays out the products of one row in cells of equal width and ties the row's handlers to each
 * product. The caller decides how products are split into rows.
 */
import { StyleSheet, View } from 'react-native';
import { column, GUTTER } from '@/components/layout/measures';
import { type ListedProduct, ProductCard } from './ProductCard';

type ProductRowProps<Item> = {
  /** One or two products. */
  items: readonly Item[];
  onPress: (item: Item) => void;
  /** A single product takes the whole row. */
  isWide?: boolean;
  /**
   * `hasMedals` and `isPlain` go to each card of the row. `isPlain` wins, as a plain card returns
   * before it looks at the medal.
   */
  hasMedals?: boolean;
  isPlain?: boolean;
  /** Takes a product's lesson off the member's list. */
  onUnpin?: ((item: Item) => Promise<void>) | undefined;
};

/** A row of a product list. */
export function ProductRow<Item extends ListedProduct>(props: ProductRowProps<Item>) {
  // A lone product gets an empty cell beside it and so keeps half the width, unless `isWide` is
  // set. Without `onUnpin` the cards get undefined rather than a function that does nothing.
  const { items, onPress, isWide = false, onUnpin } = props;
  return (
    <View style={styles.row}>
      {items.map((item) => (
        <View key={item.idproduct} style={styles.cell}>
          <ProductCard
            item={item}
            isHorizontal={isWide}
            hasMedal={props.hasMedals}
            isPlain={props.isPlain}
            onPress={() => onPress(item)}
            onUnpin={onUnpin && (() => onUnpin(item))}
          />
        </View>
      ))}
      {items.length === 1 && !isWide && <View style={styles.cell} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...column,
    flexDirection: 'row',
    gap: 20,
    marginBottom: 24,
    paddingHorizontal: GUTTER,
  },
  cell: { flex: 1 },
});
