import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { LiveRegion } from './LiveRegion';
import { shades } from './shades';
import { Text } from './Text';
import { useCurrentFault } from './useCurrentFault';

type OutcomeProps = {
  /** Undefined: nothing is shown. */
  text: string | undefined;
  isGood: boolean;
  /** Reserves a line, so that nothing moves when the text appears. */
  keepsRoom?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The result of an action, in a line under its button or field. Readable on any background, and
 * read out by screen readers.
 */
export function Outcome({ isGood, keepsRoom = false, style, ...props }: OutcomeProps) {
  const text = useCurrentFault(props.text);
  const color = isGood ? colors.battle : colors.live;
  return (
    <LiveRegion text={text} style={[styles.frame, keepsRoom && styles.room, style]}>
      {text ? <Text style={[styles.line, { color }]}>{text}</Text> : null}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center' },
  room: { minHeight: 36 },
  line: {
    backgroundColor: shades.judged,
    borderRadius: 10,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14,
    paddingHorizontal: 12,
    paddingVertical: 8,
    textAlign: 'center',
  },
});
