import { StyleSheet, View } from 'react-native';
import { CountUp } from '@/components/common/CountUp';
import { fonts } from '@/theme/theme';
import { PopIn } from './PopIn';

type WonXpProps = {
  xp: number;
  /** Returns the text around the number, such as "+20XP". */
  write: (figure: string) => string;
  backgroundColor: string;
  color: string;
  isStill: boolean;
};

/** The points won, in a tag on the upper edge of the parent. */
export function WonXp({ xp, write, backgroundColor, color, isStill }: WonXpProps) {
  return (
    <PopIn isFlying={!isStill} style={styles.edge}>
      <View style={[styles.tag, { backgroundColor }]}>
        <CountUp value={xp} write={write} style={[styles.figure, { color }]} />
      </View>
    </PopIn>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: -24 },
  tag: { borderRadius: 24, minWidth: 120, paddingHorizontal: 20, paddingVertical: 8 },
  figure: { fontFamily: fonts.montserrat, fontSize: 24, lineHeight: 32, textAlign: 'center' },
});
