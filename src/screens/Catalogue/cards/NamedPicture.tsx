/*
 * Stacks three layers: a background colour, the picture stretched over it, and a tinted veil that
 * carries the name. The picture is positioned absolutely, so the veil alone sets the height,
 * through the name and its padding.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useTitleWidth } from '@/components/common/useTitleWidth';
import { GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { colorGenerator } from '@/records/values';
import { colors, fonts } from '@/theme/theme';

type NamedPictureProps = {
  name: string;
  logo: string | undefined;
  /**
   * If colorGenerator finds no colour in it, colors.profil is used.
   */
  color?: string | undefined;
  /** The name is the page's title. */
  isTitle?: boolean;
  style: StyleProp<ViewStyle>;
};

/**
 * A group's picture with its name on top. It grows with the name, which leaves the corners free for
 * a button.
 */
export function NamedPicture({ name, logo, color, isTitle = false, style }: NamedPictureProps) {
  // The line height follows the fitted size, so a size of 20 gets lines of 25 and a name on
  // several lines keeps its spacing.
  const fontSize = fittingFontSize(name, 25, useTitleWidth() - 2 * GUTTER, BOLD_LETTER);
  return (
    <View style={{ backgroundColor: colorGenerator(color) ?? colors.profil }}>
      <Image source={logo} style={StyleSheet.absoluteFill} />
      <View style={[styles.veil, style]}>
        <Text
          {...(isTitle && { role: 'heading', 'aria-level': 1 })}
          style={[styles.name, { fontSize, lineHeight: fontSize + 5 }]}
        >
          {name}
        </Text>
      </View>
    </View>
  );
}

/**
 * The caller's style comes after the veil's and wins: a paddingVertical of 42 replaces the 16
 * here.
 */
const styles = StyleSheet.create({
  veil: {
    backgroundColor: shades.tint,
    justifyContent: 'center',
    paddingHorizontal: TITLE_MARGIN,
    paddingVertical: 16,
  },
  name: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    textAlign: 'center',
    textShadowColor: shades.veil,
    textShadowOffset: { height: 2, width: 0 },
    textShadowRadius: 10,
  },
});
