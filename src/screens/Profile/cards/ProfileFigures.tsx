/*
 * Turns the statistics into card descriptions and draws a tile for each one that isn't hidden.
 */
import { StyleSheet, View } from 'react-native';
import { GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { statisticsGenerator } from '@/records/statisticsCards';
import type { PeriodsStats } from '@/records/stats';
import { ProfileStatCard } from './ProfileStatCard';

type ProfileFiguresProps = {
  stats: PeriodsStats;
  /** The statistics are a shop's. */
  isPos: boolean;
};

/** Statistics of a member or a shop, in two columns. */
export function ProfileFigures({ stats, isPos }: ProfileFiguresProps) {
  const { t } = useTexts();
  const cards = statisticsGenerator({ current: stats, isPos, t });
  return (
    <View style={styles.tiles}>
      {cards.map((card) => !card.isHidden && <ProfileStatCard key={card.id} {...card} />)}
    </View>
  );
}

/**
 * The columns come from the tile's own basis of 40%: two fit in a row, a third wraps. Tiles also
 * grow, so an odd last one fills its row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GUTTER, paddingHorizontal: GUTTER },
});
