import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { LiveRegion } from './LiveRegion';
import { shades } from './shades';
import { Text } from './Text';
import { useCurrentFault } from './useCurrentFault';

type OutcomeProps = {
  /** Nothing is seen without it. */
  text: string | undefined;
  isGood: boolean;
  /** Keeps a line free for a text that is still to come, so that nothing moves then. */
  keepsRoom?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * How something ended, in a line where the finger is: under the button or the field. Readable on any
 * ground, and read out when it comes.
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
