import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { numberWithSpaces } from '@/utils/numbers';
import { Text } from './Text';
import { useCountUp } from './useCountUp';

type CountUpProps = {
  value: number;
  /** Where it begins when it is first drawn. */
  from?: number;
  /** What stands around the figure: a unit, a sign. */
  write?: (figure: string) => string;
  style?: StyleProp<TextStyle>;
};

/** A whole number that counts up, or down, to its value. */
export function CountUp({ value, from, write = (figure) => figure, style }: CountUpProps) {
  const shown = useCountUp(value, from);
  return <Text style={[styles.even, style]}>{write(numberWithSpaces(Math.round(shown)))}</Text>;
}

// Digits of one width, or the text would tremble.
const styles = StyleSheet.create({ even: { fontVariant: ['tabular-nums'] } });
