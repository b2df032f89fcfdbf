import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { GUTTER } from '@/components/layout/measures';
import { MemberHeader } from '@/components/Members/MemberHeader';
import { openOwnProfile } from '@/components/Members/openOwnProfile';
import { Filters } from '@/components/molecules/Filters';
import type { RankingCategory } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import { fanalytics } from '@/services/analytics';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { TABS, useTabs } from './tabs';

type RankingHeaderProps = { tab: RankingCategory; setTab: (tab: RankingCategory) => void };

/** The member's avatar, the title, and the tabs. */
export function RankingHeader({ tab, setTab }: RankingHeaderProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const title = brand((s) => s.ranking.ranking_title_txt_color, colors.black);
  const { tabs, keyOf, tabOf } = useTabs();

  function choose(key: string) {
    const chosen = tabOf(key);
    setTab(chosen);
    fanalytics.logEvent('ranking_view', {
      screen: 'ranking_view_globale',
      id_section: TABS[chosen].report,
    });
  }

  return (
    <View>
      <MemberHeader
        title={t('ranking_title')}
        color={legible(title, colors.white)}
        onProfile={openOwnProfile}
      />
      <Filters
        source="ranking_categories_"
        categories={tabs}
        category={keyOf(tab)}
        setCategory={choose}
        colors={{
          active: brand((s) => s.ranking.categories, colors.challenge),
          inactive: colors.grey,
        }}
        contentContainerStyle={styles.tabs}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: GUTTER - 10 },
});
