import { type ComponentRef, useId, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { useDates } from '@/localization/useDates';
import { useTexts } from '@/localization/useTexts';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/platform/svg';
import type { ManagerStats } from '@/records/managerStats';
import { colors, fonts, theme } from '@/theme/theme';
import { curveThrough, scaleFor } from './curve';

type YearChartProps = {
  months: ManagerStats['months'];
  /** Of line and labels: it can be read on white. */
  color: string;
};

const MONTHS = 12;

/** The share of lessons done, month by month. It opens at the latest; the scale stays in sight. */
export function YearChart({ months, color }: YearChartProps) {
  const { t } = useTexts();
  const dateText = useDates();
  const gradient = useId();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const year = months.slice(-MONTHS);
  const scale = scaleFor(year.map(({ percent }) => percent));
  const top = scale.at(-1) ?? 1;
  const room = Math.min(useWindowDimensions().width, WIDEST) - 2 * GUTTER - SCALE;
  const width = Math.max(room, year.length * COLUMN);
  const column = width / year.length;
  const heightOf = (percent: number) => HEIGHT * (1 - percent / top);
  const line = curveThrough(
    year.map(({ percent }, at) => ({ x: (at + 0.5) * column, y: heightOf(percent) })),
  );
  const left = column / 2;

  return (
    <View style={styles.section}>
      <SectionHeader title={t('DBManager_graphic_title')} />
      <View style={styles.card}>
        <View aria-hidden style={styles.scale}>
          {scale.map((percent) => (
            <Text
              key={percent}
              style={[styles.label, styles.step, { color, top: heightOf(percent) }]}
            >
              {`${percent.toFixed(1)}%`}
            </Text>
          ))}
        </View>
        <ScrollView
          ref={strip}
          horizontal
          // For who scrolls by keyboard.
          tabIndex={0}
          onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
          showsHorizontalScrollIndicator={false}
        >
          <View style={[styles.chart, { width }]}>
            <View aria-hidden style={styles.drawing}>
              <Svg width={width} height={HEIGHT}>
                <Defs>
                  <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
                    <Stop offset="0" stopColor={color} stopOpacity={0.28} />
                    <Stop offset="1" stopColor={color} stopOpacity={0} />
                  </LinearGradient>
                </Defs>
                <Path d={`${line}V${HEIGHT}H${left}Z`} fill={`url(#${gradient})`} />
                <Path d={line} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
              </Svg>
            </View>
            {year.map(({ date, percent }) => {
              const month = dateText(date, 'shortMonth') ?? '';
              return (
                <View
                  key={date}
                  accessible
                  role="img"
                  aria-label={`${month} ${percent}%`}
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

/** Of a month; few of them fill the card. */
const COLUMN = 45;
const SCALE = 56;
const HEIGHT = 150;
const LABEL = 12;
const EDGE = 16;

const styles = StyleSheet.create({
  section: { alignSelf: 'center', maxWidth: WIDEST, paddingTop: 28, width: '100%' },
  card: {
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    marginHorizontal: GUTTER,
    overflow: 'hidden',
    paddingVertical: EDGE,
  },
  scale: { height: HEIGHT, width: SCALE },
  label: { fontFamily: fonts.gilroy.bold, fontSize: LABEL, lineHeight: 16 },
  step: { marginTop: -8, position: 'absolute', right: 8 },
  chart: { flexDirection: 'row', height: HEIGHT + 28 },
  drawing: { position: 'absolute' },
  month: { alignItems: 'center', flex: 1, justifyContent: 'flex-end' },
});
