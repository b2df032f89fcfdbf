import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getFirstWord } from '@/utils/text';

type ProductNameProps = {
  name: string;
  brand?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** What a page is about, in the company's two colours: a product, a lesson or a video. */
export function ProductName({ name, brand, style }: ProductNameProps) {
  const company = useBrand();
  const { firstWord, end } = getFirstWord(name);
  const first = company((s) => s.learning.product.titlePart1, colors.black);
  const second = company((s) => s.learning.product.titlePart2, colors.black);
  return (
    <View style={[styles.names, style]}>
      <Text
        role="heading"
        aria-level={1}
        style={[styles.name, { color: legible(first, colors.white) }]}
      >
        {firstWord}
        <Text style={{ color: legible(second, colors.white) }}>{end}</Text>
      </Text>
      {brand ? <Text style={styles.brand}>{brand}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { gap: 2 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 25, lineHeight: 30 },
  brand: { color: colors.black, fontFamily: fonts.gilroy.light, fontSize: 18, lineHeight: 23 },
});
