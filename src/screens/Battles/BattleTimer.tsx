import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { useTextColor } from '@/components/common/useTextColor';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useCountdown } from './useCountdown';

type BattleTimerProps = {
  label: string;
  /** When the battle ends. */
  end: string;
  /** Colour of the label. */
  color: string;
  /** Colour behind the timer. */
  on: string;
};

/** The time left in a battle, with the seconds in another colour. */
export function BattleTimer({ label, end, color, on }: BattleTimerProps) {
  const brand = useBrand();
  const textColor = useTextColor();
  const countdown = useCountdown(end);
  const pill = brand((s) => s.battle.backgroundColor.chrono, on);
  const digits = textColor((s) => s.battle.color.battle_chrono_txt_color, colors.challenge, pill);
  const last = textColor((s) => s.battle.color.chrono, colors.challenge, pill);
  return (
    <View style={styles.timer}>
      <Text style={[styles.label, { color }]}>{label}</Text>
      <View role="timer" style={[styles.pill, { backgroundColor: pill }]}>
        <Text style={[styles.digits, { color: digits }]}>
          {countdown.slice(0, 3).join(' : ')}
          {' : '}
          <Text style={{ color: last }}>{countdown[3]}</Text>
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  timer: { alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  label: { fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  // Wide enough for any time, so that its width doesn't change.
  pill: {
    alignItems: 'center',
    borderRadius: 30,
    justifyContent: 'center',
    minHeight: 54,
    minWidth: 230,
    paddingHorizontal: 20,
  },
  digits: { fontFamily: fonts.montserrat, fontSize: 25, fontVariant: ['tabular-nums'] },
});
