import { StyleSheet } from 'react-native';
import { Filters } from '@/components/molecules/Filters';
import { fanalytics } from '@/services/analytics';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import type { BattleFilter } from './useBattleLists';

/** The filters' names in usage reports. */
const sections: Record<BattleFilter, string> = {
  all: 'your_battles',
  won: 'victories',
  lost: 'defeats',
  finish: 'waiting',
};

const tabs = (Object.keys(sections) as BattleFilter[]).map((key) => ({ key }));

export function reportFilter(filter: BattleFilter) {
  fanalytics.logEvent('battle_main', { screen: 'battle_main', id_section: sections[filter] });
}

type BattleFiltersProps = { filter: BattleFilter; setFilter: (filter: BattleFilter) => void };

/** Filters the list of battles by result. */
export function BattleFilters({ filter, setFilter }: BattleFiltersProps) {
  const company = useBrand()((s) => s.battle.color.categories.title_1, null);
  return (
    <Filters
      source="battle_home_categories_"
      categories={tabs}
      category={filter}
      setCategory={setFilter}
      enableAnalytics={reportFilter}
      colors={{
        active: company ?? colors.black,
        divider: company ?? colors.battle,
        inactive: colors.grey,
      }}
      contentContainerStyle={styles.tabs}
    />
  );
}

const styles = StyleSheet.create({ tabs: { flexGrow: 1, paddingHorizontal: 10 } });
