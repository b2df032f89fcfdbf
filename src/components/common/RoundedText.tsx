import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fonts, theme } from '@/theme/theme';
import { shades } from './shades';
import { Text } from './Text';

type RoundedTextProps = {
  children: ReactNode;
  size?: number;
  backgroundColor?: string | undefined;
  color?: string;
  fontSize?: number;
  /** Centres each line of a text that wraps. */
  center?: boolean;
  /** Lightens the pill a little. */
  withFilter?: boolean;
  nopadding?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A text in a pill: points, ranks, the figures of a level. */
export function RoundedText({ children, size = 20, backgroundColor, ...props }: RoundedTextProps) {
  const { color = colors.white, fontSize = 12, center, withFilter, nopadding, style } = props;
  const pill = { backgroundColor, borderRadius: size * 2, height: size, minWidth: size };
  return (
    <View style={[styles.pill, pill, backgroundColor !== undefined && styles.raised, style]}>
      {withFilter && <View style={[styles.glaze, { borderRadius: size * 2 }]} />}
      <Text
        // The pill has a fixed height.
        maxFontSizeMultiplier={1.2}
        style={[
          styles.text,
          { color, fontSize },
          center && styles.centred,
          !nopadding && styles.padded,
        ]}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center' },
  raised: { boxShadow: theme.shadow },
  glaze: { ...StyleSheet.absoluteFill, backgroundColor: shades.glaze },
  text: { fontFamily: fonts.montserrat },
  centred: { textAlign: 'center' },
  padded: { marginHorizontal: 20 },
});
