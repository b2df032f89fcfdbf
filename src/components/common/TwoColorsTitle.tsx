import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { fittingFontSize } from './fittingFontSize';
import { Text } from './Text';
import { useTitleWidth } from './useTitleWidth';

type Run = { text: string; style?: StyleProp<TextStyle> };

type TwoColorsTitleProps = {
  firstConfig: Run;
  /** The second run of the title. It starts with a space if the two runs are separate words. */
  secondConfig: Run;
  fontSize?: number;
  /** Heading level, by default 1: the page's title. */
  level?: 1 | 2;
  style?: StyleProp<TextStyle>;
};

/** Two Chinese or Japanese characters, which are written without a space between them. */
const UNSPACED = /^[\u2e80-\u9fff\uff00-\uffef]{2}$/;

function joined(first: string, second: string): [string, string] {
  const [end, start] = [first.trimEnd(), second.trimStart()];
  return UNSPACED.test(end.slice(-1) + start.slice(0, 1)) ? [end, start] : [first, second];
}

/**
 * A heading in capitals made of two runs, usually in two colours. It shrinks to keep long words
 * whole.
 */
export function TwoColorsTitle({ firstConfig, secondConfig, ...props }: TwoColorsTitleProps) {
  const { fontSize: wanted = 22, level = 1, style } = props;
  const [first, second] = joined(firstConfig.text, secondConfig.text);
  const fontSize = fittingFontSize(`${first}${second}`, wanted, useTitleWidth());
  return (
    <Text
      role="heading"
      aria-level={level}
      style={[styles.title, { fontSize, lineHeight: fontSize + 4 }, firstConfig.style, style]}
    >
      {first}
      <Text style={secondConfig.style}>{second}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: fonts.montserrat, textTransform: 'uppercase' },
});
