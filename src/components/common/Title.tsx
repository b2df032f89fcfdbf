import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { fittingFontSize } from './fittingFontSize';
import { Text } from './Text';
import { useTitleWidth } from './useTitleWidth';

export type TitleProps = {
  label: string;
  fontSize?: number | undefined;
  /**
   * Maximum width of a line: the font shrinks to keep long words whole. By default, level 1 fits
   * between the buttons at the top of the page.
   */
  room?: number | undefined;
  color?: string | undefined;
  textAlign?: TextStyle['textAlign'];
  /** Limits the title to one line, and shrinks it to fit. */
  adjustsFontSizeToFit?: boolean;
  numberOfLines?: number;
  /** Heading level: 1 is the page's title, 0 is only large text, not a heading. */
  level?: 0 | 1 | 2 | 3;
  style?: StyleProp<TextStyle>;
};

/** A heading in capitals. */
export function Title({ label, color = colors.black, level = 2, ...props }: TitleProps) {
  const pageRoom = useTitleWidth();
  const { textAlign = 'center', adjustsFontSizeToFit: fit = false } = props;
  const { room = level === 1 ? pageRoom : undefined } = props;
  const { fontSize: wanted = 22 } = props;
  const fontSize = room ? fittingFontSize(label, wanted, room) : wanted;
  return (
    <Text
      // In browsers, a text that shrinks to fit would keep its former size.
      key={fit ? fontSize : undefined}
      {...(level > 0 && { role: 'heading', 'aria-level': level })}
      fit={fit}
      numberOfLines={fit ? 1 : props.numberOfLines}
      style={[styles.title, { color, fontSize, lineHeight: fontSize + 4, textAlign }, props.style]}
    >
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: fonts.montserrat, textTransform: 'uppercase' },
});
