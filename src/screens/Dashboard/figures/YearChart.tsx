import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { tabStop } from '@/components/common/tabStop';
import { column, GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { useIsSmall } from '@/components/layout/useIsSmall';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import type { ManagerStats } from '@/records/managerStats';
import { colors, fonts, theme } from '@/theme/theme';
import { Curve } from './Curve';

type YearChartProps = {
  months: ManagerStats['months'];
  /** Colour of the line and labels, legible on white. */
  color: string;
};

const MONTHS = 12;
const STEPS = [0, 1, 2, 3, 4];
/** Approximate width of a month. If there are few, they are stretched to fill the card. */
const COLUMN = 45;
const SCALE = 56;

/** Step of the scale: a multiple of 5 that leaves room for the highest value. */
const stepFor = (values: readonly number[]) =>
  5 * Math.max(1, Math.ceil(Math.max(...values) / (5 * (STEPS.length - 1))));

/** Share of lessons done, month by month. Opens at the latest month; the scale doesn't scroll. */
export function YearChart({ months, color }: YearChartProps) {
  const { t } = useTexts();
  const dateText = useDates();
  const window = useWindowDimensions();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const title = t('DBManager_graphic_title');
  const year = months.slice(-MONTHS);
  const room = Math.min(window.width, MAX_WIDTH) - 2 * GUTTER - SCALE;
  // Fit whole months into the visible width, so that none is cut off on opening.
  const monthWidth = room / Math.round(room / COLUMN);
  const width = Math.max(room, year.length * monthWidth);
  // Lower on small phones, so that a part of the team is visible below.
  const height = useIsSmall() ? 100 : 150;
  const step = stepFor(year.map(({ percent }) => percent));
  const topOf = (percent: number) => height * (1 - percent / (step * (STEPS.length - 1)));
  const points = year.map(({ percent }, at) => ({
    x: ((at + 0.5) * width) / year.length,
    y: topOf(percent),
  }));

  return (
    <View style={styles.section}>
      <SectionHeader title={title} />
      <View style={styles.card}>
        <View aria-hidden style={styles.scale}>
          {STEPS.map((at) => (
            <Text key={at} style={[styles.label, styles.step, { color, top: topOf(at * step) }]}>
              {`${(at * step).toFixed(1)}%`}
            </Text>
          ))}
        </View>
        <ScrollView
          ref={strip}
          horizontal
          {...tabStop(title)}
          onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
          showsHorizontalScrollIndicator={false}
        >
          <View style={[styles.chart, { height: height + FOOT, width }]}>
            <View aria-hidden style={styles.drawing}>
              <Curve points={points} width={width} height={height} color={color} />
            </View>
            {year.map(({ date, percent }) => {
              const month = dateText(date, 'shortMonth') ?? '';
              return (
                <View
                  key={date}
                  accessible
                  role="img"
                  aria-label={`${month} ${Math.round(percent)}%`}
                  style={styles.month}
                >
                  <Text style={[styles.label, { color }]}>{month}</Text>
                </View>
              );
            })}
          </View>
        </ScrollView>
      </View>
    </View>
  );
}

/** Height of the month labels. */
const FOOT = 28;

const styles = StyleSheet.create({
  section: {
    ...column,
    // Room for the card's shadow.
    paddingBottom: 14,
    paddingTop: 28,
  },
  card: {
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    marginHorizontal: GUTTER,
    overflow: 'hidden',
    paddingVertical: 16,
  },
  scale: { width: SCALE },
  label: { fontFamily: fonts.gilroy.bold, fontSize: 12, lineHeight: 16 },
  step: { marginTop: -8, position: 'absolute', right: 8 },
  chart: { flexDirection: 'row' },
  drawing: { position: 'absolute' },
  month: { alignItems: 'center', flex: 1, justifyContent: 'flex-end' },
});
