import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { numberWithSpaces } from '@/utils/numbers';
import { Text } from './Text';
import { useCountUp } from './useCountUp';

type CountUpProps = {
  value: number;
  /** Number from which the first count starts. Undefined: `value` shows at once. */
  from?: number;
  /** Adds a unit or a sign to the figure. */
  write?: (figure: string) => string;
  style?: StyleProp<TextStyle>;
};

/** A whole number that counts up, or down, to its value. */
export function CountUp({ value, from, write = (figure) => figure, style }: CountUpProps) {
  const shown = useCountUp(value, from);
  return <Text style={[styles.even, style]}>{write(numberWithSpaces(Math.round(shown)))}</Text>;
}

// Equal widths for all digits, or the text would jitter.
const styles = StyleSheet.create({ even: { fontVariant: ['tabular-nums'] } });
