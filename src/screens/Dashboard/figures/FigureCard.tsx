import { StyleSheet, View } from 'react-native';
import { CircleProgressBar } from '@/components/common/CircleProgressBar';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { boldRuns } from '@/components/common/text/simpleText';
import { useCountUp } from '@/components/common/useCountUp';
import { colors, fonts, theme } from '@/theme/theme';

type FigureCardProps = {
  value: number | undefined;
  /** Value of a full ring. */
  whole: number;
  /** Puts the value into a sentence, with the figure in bold. */
  write: (value: number | string) => string;
  /** Text about the previous period. */
  before: string;
  color: string;
};

/** One figure of the shop: it counts up while its ring fills. */
export function FigureCard({ value, whole, write, before, color }: FigureCardProps) {
  const counted = useCountUp(value ?? 0, 0);
  const isThere = counted === (value ?? 0);
  const isKnown = typeof value === 'number';
  const words = write(isThere ? (value ?? '') : Math.round(counted));
  const runs = boldRuns(words) ?? [{ text: words, bold: false }];
  const textOf = (bold: boolean) =>
    runs
      .filter((run) => run.bold === bold)
      .map(({ text }) => text.trim())
      .join(' ');

  return (
    <View style={styles.card}>
      <View style={styles.ring}>
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <CircleProgressBar
            percent={(100 * counted) / whole}
            radius={RADIUS}
            borderWidth={9}
            color={color}
            shadowColor={shades.chip}
          />
        </View>
        <Text oneLine style={[styles.figure, { color }]}>
          {isKnown ? textOf(true) : '–'}
        </Text>
      </View>
      <Text numberOfLines={2} style={[styles.words, { color }]}>
        {textOf(false)}
      </Text>
      <Text numberOfLines={2} style={styles.before}>
        {before}
      </Text>
    </View>
  );
}

const RADIUS = 48;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    flex: 1,
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 16,
  },
  ring: {
    alignItems: 'center',
    height: 2 * RADIUS,
    justifyContent: 'center',
    paddingHorizontal: 14,
    width: 2 * RADIUS,
  },
  figure: { fontFamily: fonts.gilroy.black, fontSize: 25, fontVariant: ['tabular-nums'] },
  words: { fontFamily: fonts.gilroy.bold, fontSize: 15, textAlign: 'center' },
  before: { color: colors.grey, fontSize: 12, marginTop: 'auto', textAlign: 'center' },
});
