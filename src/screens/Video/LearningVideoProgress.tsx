/*
 * Draws a row with the time played, a bar with chapter marks, the total length and a full-screen
 * button. It keeps no state: progress and duration come in as seconds, and presses go out through
 * the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { isAlike, legible } from '@/components/common/legible';
import { Pressable, TOUCH_TARGET } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { column, GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { VideoChapter } from '@/records/video';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { secToMinSec } from './times';

type LearningVideoProgressProps = {
  /**
   * Each start time serves as the key of its mark, so two chapters must not share one.
   */
  chapters: readonly VideoChapter[];
  /** Length of the video in seconds; 0 until it is known. */
  duration: number;
  /**
   * Seconds played, in the same unit as duration and the chapters' timecodes.
   */
  progress: number;
  goToChapter: (timecode: number) => void;
  onFullScreen: () => void;
};

/** Progress bar of the video, with a mark at the start of each chapter. */
export function LearningVideoProgress(props: LearningVideoProgressProps) {
  const { chapters, duration, progress, goToChapter, onFullScreen } = props;
  const { t } = useTexts();
  const own = useBrand()((s) => s.general.progressBar, colors.defi);
  // The colour must differ from the white track and the black page.
  const isHardToSee = isAlike(own, colors.white) || legible(own, colors.black) !== own;
  // If legible gives back anything other than the brand's colour, that colour counts as too dark
  // for the page and the theme's is used.
  const color = isHardToSee ? colors.defi : own;
  // Gives a place on the bar in percent: 297 s of 300 s is 99%. It stops at 100% if the progress
  // runs past the length, and stays at 0% without a length, which avoids dividing by zero.
  const positionOf = (seconds: number) =>
    `${duration ? Math.min(100, (100 * seconds) / duration) : 0}%` as const;

  // Marks wait for the duration, or they would all pile up at the left end. A mark takes the bar's
  // colour once progress reaches its start. Four chapters get touch areas of 25% each, though
  // never wider than TOUCH_TARGET.
  return (
    <View style={styles.row}>
      <Text style={styles.time}>{secToMinSec(progress)}</Text>
      <View style={styles.bar}>
        <View style={styles.track}>
          <View style={[styles.fill, { backgroundColor: color, width: positionOf(progress) }]} />
        </View>
        {duration > 0 &&
          chapters.map(({ timecode, title }) => (
            <Pressable
              key={timecode}
              label={title}
              onPress={() => goToChapter(timecode)}
              style={[
                styles.touch,
                // With many chapters, each touch area is narrower.
                { left: positionOf(timecode), width: `${100 / chapters.length}%` },
              ]}
            >
              <View
                style={[
                  styles.mark,
                  { backgroundColor: timecode <= progress ? color : colors.white },
                ]}
              />
            </Pressable>
          ))}
      </View>
      <Text style={styles.time}>{duration > 0 && secToMinSec(duration)}</Text>
      <FeatherButton
        label={t('common_fullscreen')}
        iconName="maximize"
        iconSize={20}
        size={TOUCH_TARGET}
        color={colors.white}
        onPress={onFullScreen}
      />
    </View>
  );
}

/**
 * Diameter of a mark; half of it as radius makes the circle.
 */
const MARK = 12;

/** The height of the row. */
export const PROGRESS = 60;

/**
 * The 20-wide icon is centred in a button of TOUCH_TARGET, so the right padding is reduced by the
 * empty space beside it and the icon itself lines up with the gutter. Tabular digits keep the bar
 * from shifting as the time runs, and the shift by -50% centres each touch area on its chapter's
 * start.
 */
const styles = StyleSheet.create({
  row: {
    ...column,
    alignItems: 'center',
    flexDirection: 'row',
    gap: 14,
    height: PROGRESS,
    paddingLeft: GUTTER,
    paddingRight: GUTTER - (TOUCH_TARGET - 20) / 2,
  },
  time: {
    color: colors.white,
    fontFamily: fonts.gilroy.light,
    fontSize: 14,
    fontVariant: ['tabular-nums'],
  },
  bar: { flex: 1, height: TOUCH_TARGET, justifyContent: 'center' },
  track: { backgroundColor: colors.white, borderRadius: 3, height: 5, overflow: 'hidden' },
  fill: { borderRadius: 3, height: 5 },
  touch: {
    alignItems: 'center',
    height: TOUCH_TARGET,
    justifyContent: 'center',
    maxWidth: TOUCH_TARGET,
    position: 'absolute',
    transform: [{ translateX: '-50%' }],
  },
  mark: { borderRadius: MARK / 2, height: MARK, width: MARK },
});
