import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BackgroundContext } from '@/components/common/background';
import { colors } from '@/theme/theme';

type PageSheetProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** A white sheet below a coloured header. Also set `bottomColor` of `AppLayout` to white. */
export function PageSheet({ children, style }: PageSheetProps) {
  return (
    <View style={[styles.sheet, style]}>
      <BackgroundContext value={colors.white}>{children}</BackgroundContext>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    flexGrow: 1,
  },
});
