/*
 * Lays out a picture, a name and, if there is one, a brand for each compared product in a row. The
 * products stand in the order of the given array, which has to be that of the value columns in the
 * table below. It keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { TilePicture } from '@/components/molecules/TilePicture';
import { colors, fonts } from '@/theme/theme';
import type { Compared } from '../params';

/** The two products above their columns. They stay visible while the table scrolls. */
export function ComparedHeader({ products }: { products: readonly Compared[] }) {
  return (
    <View style={styles.head}>
      {products.map(({ name, brand, picture }, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: both products can be the same
        <View key={column} style={styles.product}>
          <TilePicture source={picture} style={styles.picture} />
          <Text style={styles.name}>{name}</Text>
          {brand ? <Text style={styles.brand}>{brand}</Text> : null}
        </View>
      ))}
    </View>
  );
}

/**
 * `head` has the same GUTTER at its sides as the table, and both divide the rest evenly with
 * `flex: 1`. That puts each product above its own values, so change the two together.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', paddingBottom: 12, paddingHorizontal: GUTTER },
  product: { alignItems: 'center', flex: 1, paddingHorizontal: 8 },
  picture: { height: 72, marginBottom: 8, width: 72 },
  name: {
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontSize: 15,
    lineHeight: 19,
    maxWidth: '100%',
    textAlign: 'center',
  },
  brand: { color: colors.grey, fontSize: 13, lineHeight: 17, textAlign: 'center' },
});
