import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import { useTextColor } from '@/components/common/useTextColor';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import type { RankingFilterChoice } from '@/state/ranking/ranking';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { range } from '@/utils/numbers';
import { RankingFilterTags } from './RankingFilterTags';
import { useFilterNames } from './useFilterNames';

/** Key of the tags "All categories" and "All brands". */
const ALL = 0;

type Named = { id: number; name: string };

const byName = (one: Named, other: Named) => one.name.localeCompare(other.name);

/** The years in which the company has had the app, the latest first. */
function useYears() {
  const release = useAppSelector((state) => selectLaunch(state).store?.release_date);
  const first = Number.parseInt(release ?? '', 10);
  const now = new Date().getFullYear();
  return first <= now ? range(now, first, -1).map(String) : [];
}

function save(choice: RankingFilterChoice) {
  const text = (value: string | number | null) => (value === null ? null : String(value));
  fanalytics.logEvent('ranking_filters', {
    screen: 'ranking_filters',
    filters_year: choice.year,
    filters_idbrand: text(choice.idbrand),
    filters_month: text(choice.month),
    filters_idcategory_store: text(choice.idcategory_store),
  });
  go(ROUTES.APP.RANKING.HOME, { fromFilters: choice });
}

/** Filters the open ranking by category, brand, year and month. */
export default function RankingFilters() {
  const { t } = useTexts();
  const brand = useBrand();
  const { months, brands, categories } = useFilterNames();
  const years = useYears();
  const [category, setCategory] = useState<number | null>(ALL);
  const [idbrand, setBrand] = useState<number | null>(ALL);
  const [year, setYear] = useState<string | null>(null);
  const [month, setMonth] = useState<number | null>(null);
  const background = brand((s) => s.ranking.filter.backgroundColor, colors.challenge);
  const title = useTextColor()((s) => s.ranking.filter.title, colors.battle, background);

  function withAll(entries: readonly Named[], item: string) {
    if (!entries.length) return [];
    const all = { key: ALL, name: t('ranking_filters_all_f', { item }) };
    return [all, ...[...entries].sort(byName).map(({ id, name }) => ({ key: id, name }))];
  }

  return (
    <AppLayout
      backgroundColor={background}
      backgroundImage={pictures.flash_background_light}
      onClose={() => back()}
      semiButtonConfig={{
        label: t('ranking_filters_button'),
        action: () =>
          save({ year, month, idbrand: idbrand || null, idcategory_store: category || null }),
      }}
    >
      <View style={styles.page}>
        <TwoColorsTitle
          firstConfig={{
            text: `${t('ranking_filters_title')} `,
            style: { color: title },
          }}
          secondConfig={{
            text: t('ranking_filters_title_2'),
            style: { color: legible(colors.white, background, 4.5) },
          }}
          style={styles.title}
        />
        <RankingFilterTags
          title={t('ranking_categories_product')}
          tags={withAll(categories, t('ranking_filters_product'))}
          chosen={category}
          onChoose={setCategory}
        />
        <RankingFilterTags
          title={t('ranking_categories_brand')}
          tags={withAll(brands ?? [], t('ranking_filters_brand'))}
          chosen={idbrand}
          onChoose={setBrand}
        />
        <RankingFilterTags
          title={t('ranking_categories_year')}
          tags={years.map((name) => ({ key: name, name }))}
          chosen={year}
          onChoose={setYear}
        />
        <RankingFilterTags
          title={t('ranking_categories_month')}
          tags={months.map((name, key) => ({ key, name }))}
          chosen={month}
          onChoose={setMonth}
        />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingBottom: 24, paddingHorizontal: GUTTER, paddingTop: 18 },
  title: { alignSelf: 'center', maxWidth: '70%', textAlign: 'center' },
});
