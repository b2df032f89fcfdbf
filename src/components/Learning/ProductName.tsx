/*
 * Shows a product's name as a level 1 heading, its first word in one brand colour and the rest in
 * another, with the brand below if there is one. The font size follows from the name and the room
 * that the window leaves, so it is worked out anew when the window changes width.
 */
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { getFirstWord } from '@/utils/text';

type ProductNameProps = {
  name: string;
  brand?: string | undefined;
  /** Width taken by other elements beside the name. */
  beside?: number;
  style?: StyleProp<ViewStyle>;
};

/** Heading with the name of a product, lesson or video, in the company's two colours. */
export function ProductName({ name, brand, beside = 0, style }: ProductNameProps) {
  const company = useBrand();
  const { width } = useWindowDimensions();
  // Beyond `MAX_WIDTH` a wider window gives no more room. The gutter counts twice, once for each
  // side.
  const room = Math.min(width, MAX_WIDTH) - 2 * GUTTER - beside;
  // The size never falls below 17: if 12 would fit, 17 is used, and the heading has no line limit
  // to stop it from wrapping. Its line height is 5 more, so 22 here.
  const fontSize = Math.max(SMALLEST, fittingFontSize(name, LARGEST, room, BOLD_LETTER));
  const { firstWord, end } = getFirstWord(name);
  const first = company((s) => s.learning.product.titlePart1, colors.black);
  const second = company((s) => s.learning.product.titlePart2, colors.black);
  return (
    <View style={[styles.names, style]}>
      <Text
        role="heading"
        aria-level={1}
        style={[
          styles.name,
          { color: legible(first, colors.white), fontSize, lineHeight: fontSize + 5 },
        ]}
      >
        {firstWord}
        <Text style={{ color: legible(second, colors.white) }}>{end}</Text>
      </Text>
      {brand ? <Text style={styles.brand}>{brand}</Text> : null}
    </View>
  );
}

const LARGEST = 25;
const SMALLEST = 17;

const styles = StyleSheet.create({
  names: { gap: 2 },
  name: { fontFamily: fonts.gilroy.bold },
  brand: { color: colors.black, fontFamily: fonts.gilroy.light, fontSize: 18, lineHeight: 23 },
});
