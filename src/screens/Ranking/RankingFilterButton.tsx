import { StyleSheet } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import type { RankingBoard } from '@/records/ranking';
import { fanalytics } from '@/services/analytics';
import type { RankingFilterChoice } from '@/state/ranking/ranking';
import { colors, fonts } from '@/theme/theme';
import { expectedFilters, filterLabel } from './filterLabel';
import { useFilterNames } from './useFilterNames';

function openFilters() {
  go(ROUTES.APP.RANKING.FILTERS);
  fanalytics.logEvent('ranking_filters_event', { screen: 'ranking_view_globale' });
}

type RankingFilterButtonProps = {
  board: RankingBoard | null;
  /** The requested filters, shown until the ranking arrives. */
  chosen: RankingFilterChoice | undefined;
};

/** Shows the ranking's filters, and opens the page to change them. */
export function RankingFilterButton({ board, chosen }: RankingFilterButtonProps) {
  const names = useFilterNames();
  const shown = board ?? expectedFilters(chosen);
  const label = filterLabel(shown, names);
  return (
    <Pressable label={label} onPress={openFilters} style={styles.button}>
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      <Icon name={shown.isFiltered ? 'x' : 'chevron-right'} size={20} color={colors.profil} />
    </Pressable>
  );
}

const LINE = 17;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: shades.bone,
    borderRadius: 15,
    flexDirection: 'row',
    gap: 8,
    // Leaves room for a second line, which may only appear with the ranking.
    minHeight: 2 * LINE + 12,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
  label: { flex: 1, fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: LINE },
});
