import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { Text } from '@/components/common/Text';
import { tabStop } from '@/components/common/tabStop';
import { useTextColor } from '@/components/common/useTextColor';
import { SearchLayout } from '@/components/Learning/SearchLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { useParams } from '@/navigation/useParams';
import type { ProductDetail } from '@/records/productPage';
import { fanalytics } from '@/services/analytics';
import { useProduct } from '@/state/products/useProduct';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { formatNewLine, normalize } from '@/utils/text';
import { useMount } from '@/utils/useMount';

type Group = ProductDetail['informations'][number];
type Feature = Group['features'][number];

/** Features whose name or value contains the query, in the order of the sheet. */
export function search(groups: readonly Group[], query: string): Feature[] {
  function find(wanted: string) {
    if (wanted === '') return [];
    const matches = (text: unknown) => typeof text === 'string' && normalize(text).includes(wanted);
    return groups
      .flatMap(({ features }) => features)
      .filter(({ name, content }) => matches(name) || matches(content));
  }
  const typed = normalize(query);
  const found = find(typed);
  // Keyboards add a space after a word: ignore it if nothing matches.
  return found.length ? found : find(typed.trimEnd());
}

const view = 'lesson_search_view';

function FeatureCard({ name, content }: Feature) {
  const brand = useBrand();
  const textColor = useTextColor();
  const background = brand((s) => s.learning.color.search, colors.defi);
  const color = textColor((s) => s.learning.search.title, colors.profil, background);
  return (
    <View style={styles.card}>
      {name ? (
        <Text style={[styles.name, { backgroundColor: background, color }]}>{name}</Text>
      ) : null}
      {content?.trim() ? <Text style={styles.content}>{formatNewLine(content)}</Text> : null}
    </View>
  );
}

/** Searches the technical sheet of a product. */
export default function LearningDetailsSearch() {
  const { idproduct } = useParams(ROUTES.APP.LEARNING.DETAILS_SEARCH);
  const { t } = useTexts();
  const product = useProduct(idproduct);
  const [query, setQuery] = useState('');
  const found = search(product?.informations ?? [], query);
  useMount(() => fanalytics.logScreenView(view));
  const hint = query === '' ? 'learning_details_search_placeholder' : 'common_no_result';

  return (
    <SearchLayout
      title={[t('learning_details_search_search'), t('learning_details_search_title')]}
      placeholder={t('learning_details_search_placeholder')}
      query={query}
      onSearch={setQuery}
      list={{
        ...tabStop(t('learning_details_informations')),
        data: found,
        keyExtractor: ({ id, name }, index) => `${id} ${name} ${index}`,
        renderItem: ({ item }) => <FeatureCard {...item} />,
        ListEmptyComponent: <EmptyState text={t(hint)} />,
        contentContainerStyle: styles.results,
      }}
    />
  );
}

const styles = StyleSheet.create({
  results: {
    ...column,
    gap: 14,
    paddingHorizontal: GUTTER,
    paddingTop: 16,
  },
  card: {
    alignItems: 'flex-start',
    backgroundColor: colors.white,
    borderRadius: 15,
    boxShadow: theme.shadow,
    gap: 8,
    padding: 16,
  },
  name: {
    borderRadius: 10,
    fontFamily: fonts.gilroy.bold,
    fontSize: 15,
    lineHeight: 19,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 5,
  },
  content: { color: colors.grey, fontFamily: fonts.gilroy.bold, fontSize: 18, lineHeight: 23 },
});
