import { StyleSheet, useWindowDimensions } from 'react-native';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { Icon } from '@/components/common/Icon';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { Text } from '@/components/common/Text';
import { useWaiting } from '@/components/common/useWaiting';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { colors, fonts, theme } from '@/theme/theme';

type ScopeChipProps = {
  label: string;
  background: string;
  isWide?: boolean;
  /** The chip shows a spinner until the returned promise settles. */
  onPress: () => unknown;
};

/** Leads to the lessons of a brand or category, or to the quiz. */
export function ScopeChip({ label, background, isWide = false, onPress }: ScopeChipProps) {
  const color = legible(colors.white, background, 4.5);
  const column = Math.min(useWindowDimensions().width, MAX_WIDTH) - 2 * GUTTER;
  const sizeIn = (width: number) => fittingFontSize(label, 16, width - BESIDE, BOLD_LETTER);
  // A very long word has the row to itself.
  const isHalf = !isWide && sizeIn(HALF * column) >= SMALLEST;
  const fontSize = sizeIn(isHalf ? HALF * column : column);
  const [isWaiting, press] = useWaiting(onPress);
  return (
    <Pressable
      namedByContent
      aria-busy={isWaiting}
      onPress={press}
      style={[styles.chip, { backgroundColor: background }, isHalf ? styles.half : styles.wide]}
    >
      <Text style={[styles.label, { color, fontSize }]}>{label}</Text>
      {isWaiting ? (
        <Spinner color={color} on={background} />
      ) : (
        <Icon name="arrow-right" size={20} color={color} />
      )}
    </Pressable>
  );
}

const HALF = 0.47;
const SMALLEST = 13;
/** Width taken by the arrow and the spacing. */
const BESIDE = 56;

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: 15,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  half: { width: `${100 * HALF}%` },
  wide: { width: '100%' },
  // A long word breaks before it covers the arrow.
  label: { flex: 1, fontFamily: fonts.gilroy.bold, lineHeight: 20, minWidth: 0 },
});
