import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isColorLight } from '@/utils/isColorLight';
import { accessibleOnIos } from './accessibleOnIos';
import { GrowingDot } from './GrowingDot';

const GREYS = {
  light: { on: 'rgba(120, 120, 120, 1)', off: 'rgba(200, 200, 200, 1)' },
  dark: { on: 'rgba(240, 240, 240, 1)', off: 'rgba(150, 150, 150, 1)' },
};

type PageDotsProps = {
  count: number;
  /** The current page, from 0. */
  index: number;
  /** The colour behind the dots. */
  background: string;
  /** Animates the size of the dots. */
  isGrowing?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Dots for the number of pages and the current one. */
export function PageDots({ count, index, background, isGrowing, style }: PageDotsProps) {
  const greys = GREYS[isColorLight(background) ? 'light' : 'dark'];
  return (
    <View
      {...accessibleOnIos}
      role="img"
      aria-label={`${index + 1} / ${count}`}
      style={[styles.dots, style]}
    >
      {Array.from({ length: count }, (_, page) => {
        const isCurrent = page === index;
        const backgroundColor = isCurrent ? greys.on : greys.off;
        return isGrowing ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          <GrowingDot key={page} isCurrent={isCurrent} backgroundColor={backgroundColor} />
        ) : (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
            key={page}
            style={[styles.dot, { backgroundColor }, isCurrent && styles.current]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 6,
    minHeight: 10,
    justifyContent: 'center',
  },
  dot: { borderRadius: 5, height: 8, width: 8 },
  current: { height: 10, width: 10 },
});
