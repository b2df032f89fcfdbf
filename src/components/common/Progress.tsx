import { Platform, StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { accessibleOnIos } from './accessibleOnIos';
import { isAlike } from './legible';
import { Text } from './Text';

const ROUND = {
  borderBottomLeftRadius: 10,
  borderBottomRightRadius: 10,
  borderTopLeftRadius: 10,
  borderTopRightRadius: 10,
};

type ProgressProps = {
  /** How much of the bar is filled, from 0 to 100. */
  progress: number;
  backgroundColor: string;
  progressColor: string;
  /** The thickness of the bar. */
  height: number;
  width?: number;
  radiusConfig?: Partial<typeof ROUND>;
  noTooltip?: boolean;
  /** Leaves the track empty. */
  hideProgress?: boolean;
};

/** A progress bar with the percentage in a bubble above it. */
export function Progress({ progress, backgroundColor, height, ...props }: ProgressProps) {
  const { progressColor, width, radiusConfig, noTooltip = false, hideProgress = false } = props;
  const round = { ...ROUND, ...radiusConfig };
  const percent = `${Math.round(progress)} %`;
  const color = isAlike(progressColor, backgroundColor) ? colors.defi : progressColor;
  const fill = { backgroundColor: color, height, width: `${progress}%` } as const;
  return (
    <View
      {...accessibleOnIos}
      role="progressbar"
      aria-label={percent}
      aria-valuenow={Math.round(progress)}
      // In browsers, the name of a card around the bar includes this value; phones would say it
      // twice.
      aria-valuetext={Platform.OS === 'web' ? percent : undefined}
      style={{ width: width ?? '100%' }}
    >
      <View style={[styles.track, round, { backgroundColor, height }]}>
        {!hideProgress && <View style={[round, fill]} />}
      </View>
      {!noTooltip && <Tooltip progress={progress} top={-(height + 20)} />}
    </View>
  );
}

function Tooltip({ progress, top }: { progress: number; top: number }) {
  // Keeps the bubble between the bar's ends.
  const left = `${progress}%` as const;
  return (
    <View style={[styles.tooltip, { left, top, transform: [{ translateX: `-${progress}%` }] }]}>
      <Text style={styles.figure}>{progress}%</Text>
      <View style={[styles.arrow, { left: `${Math.min(80, Math.max(20, progress))}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden' },
  tooltip: {
    alignItems: 'center',
    backgroundColor: colors.black,
    borderRadius: 5,
    minWidth: 40,
    paddingHorizontal: 5,
    paddingVertical: 2,
    position: 'absolute',
  },
  figure: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 11 },
  arrow: {
    backgroundColor: colors.black,
    bottom: -3,
    height: 8,
    marginLeft: -4,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: 8,
  },
});
