import { StyleSheet, View } from 'react-native';
import { useCountUp } from '@/components/common/useCountUp';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { colors } from '@/theme/theme';
import { RankingCard, type RankingCardProps } from './RankingCard';

type OwnRankingRowProps = Pick<RankingCardProps, 'entry' | 'isOfSponsors' | 'onPress'>;

/** The member's own row, always visible. Points and place count to their new values. */
export function OwnRankingRow({ entry, ...props }: OwnRankingRowProps) {
  const ranking = Math.round(useCountUp(entry.ranking));
  const points = Math.round(useCountUp(entry.rank_xp ?? 0));
  const rank_xp = entry.rank_xp === null ? null : points;
  return (
    <View style={styles.foot}>
      <View style={styles.background} />
      <RankingCard isCurrent entry={{ ...entry, ranking, rank_xp }} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    maxWidth: MAX_WIDTH,
    paddingHorizontal: GUTTER,
    pointerEvents: 'box-none',
    width: '100%',
  },
  // Hides the rows between this card and the tab bar.
  background: {
    backgroundColor: colors.white,
    bottom: -20,
    left: 0,
    position: 'absolute',
    right: 0,
    top: '50%',
  },
});
