import { StyleSheet, View } from 'react-native';
import { Fade } from '@/components/common/Fade';
import { Icon } from '@/components/common/Icon';
import { PageDots } from '@/components/common/PageDots';
import { colors } from '@/theme/theme';
import { LIP } from './geometry';

type PageMarksProps = {
  count: number;
  index: number;
  /** There is a sound to be had. */
  isSilent: boolean;
  isCollapsed: boolean;
  hasGrowingDots: boolean;
};

/** At the foot of the header, on a dusk in which they can be read on any picture. */
export function PageMarks({ count, index, isSilent, isCollapsed, ...marks }: PageMarksProps) {
  return (
    <>
      <Fade isShown={!isCollapsed} style={styles.dusk}>
        {count > 0 && (
          <PageDots
            count={count}
            index={index}
            ground={colors.black}
            isGrowing={marks.hasGrowingDots}
          />
        )}
      </Fade>
      {isSilent && (
        <View style={styles.silent}>
          <Icon name="volume-x" size={20} color={colors.white} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  dusk: {
    backgroundImage: 'linear-gradient(to bottom, transparent, rgba(0, 0, 0, 0.6))',
    bottom: -LIP,
    height: 110,
    justifyContent: 'flex-end',
    left: 0,
    paddingBottom: LIP + 14,
    position: 'absolute',
    right: 0,
  },
  silent: { bottom: 10, left: 16, pointerEvents: 'none', position: 'absolute' },
});
