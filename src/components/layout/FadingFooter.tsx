import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GUTTER, MAX_WIDTH } from './measures';

/** Buttons over the bottom of a white page, which fades out behind them. */
export function FadingFooter({ children }: { children: ReactNode }) {
  // Extend the fade to the edge of the screen.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { marginBottom: -bottom, paddingBottom: GAP + bottom }]}>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const GAP = 14;

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundImage: 'linear-gradient(to bottom, rgba(255, 255, 255, 0), white 45%)',
    paddingHorizontal: GUTTER,
    paddingTop: 34,
    pointerEvents: 'box-none',
    width: '100%',
  },
  row: { flexDirection: 'row', gap: 20, maxWidth: MAX_WIDTH - 2 * GUTTER, width: '100%' },
});
