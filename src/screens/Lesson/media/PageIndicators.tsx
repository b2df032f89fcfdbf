import { StyleSheet, View } from 'react-native';
import { Fade } from '@/components/common/Fade';
import { Icon } from '@/components/common/Icon';
import { PageDots } from '@/components/common/PageDots';
import { colors } from '@/theme/theme';
import { SHEET_RADIUS } from './geometry';

type PageIndicatorsProps = {
  count: number;
  index: number;
  /** Undefined while no video plays. */
  isMuted: boolean | undefined;
  /** Whether the video's controls are visible. */
  areControlsShown: boolean;
  isCollapsed: boolean;
  hasGrowingDots: boolean;
};

/** Page dots and sound icon at the bottom of the header, on a dark gradient to stay readable. */
export function PageIndicators({
  count,
  index,
  isMuted,
  isCollapsed,
  ...marks
}: PageIndicatorsProps) {
  return (
    <>
      <Fade isShown={!isCollapsed} style={styles.dusk}>
        {count > 0 && (
          <PageDots
            count={count}
            index={index}
            background={colors.black}
            isGrowing={marks.hasGrowingDots}
          />
        )}
      </Fade>
      {isMuted !== undefined && (
        // Only the muted icon stays when the controls are hidden.
        <Fade
          isShown={isMuted || (marks.areControlsShown && !isCollapsed)}
          isSlow={!isCollapsed}
          style={styles.sound}
        >
          <View style={styles.sign}>
            <Icon name={isMuted ? 'volume-x' : 'volume-2'} size={20} color={colors.white} />
          </View>
        </Fade>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  dusk: {
    backgroundImage: 'linear-gradient(to bottom, transparent, rgba(0, 0, 0, 0.6))',
    bottom: -SHEET_RADIUS,
    height: 110,
    justifyContent: 'flex-end',
    left: 0,
    paddingBottom: SHEET_RADIUS + 14,
    position: 'absolute',
    right: 0,
  },
  sound: { bottom: 10, left: 16, position: 'absolute' },
  // Taps go through to the video.
  sign: { pointerEvents: 'none' },
});
