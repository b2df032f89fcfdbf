import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/common/CloseButton';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { Input } from '@/components/common/Input';
import { legible } from '@/components/common/legible';
import { Spinner } from '@/components/common/Spinner';
import { TwoColorsTitle } from '@/components/common/TwoColorsTitle';
import type { ListedProduct } from '@/components/Learning/ProductCard';
import { ProductRow } from '@/components/Learning/ProductRow';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import type { Failed } from '@/state/usePages';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { pairsOf } from './shelf';

interface SearchPageProps {
  query: string;
  onSearch: (query: string) => void;
  /** What was found for this very query. */
  results: readonly ListedProduct[];
  /** More of it is to come, or all of it. */
  isWaiting?: boolean;
  onMore?: () => void;
  /** Why nothing can be found now. */
  fault?: Failed | null;
  onRetry?: () => void;
}

function openProduct(product: ListedProduct) {
  const { idproduct } = product;
  const idlesson = list(product.lessons)[0]?.idlesson;
  go(ROUTES.APP.LEARNING.DETAILS, { idproduct, idlesson, product });
  fanalytics.logEvent('lesson_view', {
    screen: 'learning_search',
    id_menu: 'learning_search',
    id_product: String(idproduct),
    id_lesson: idlesson === undefined ? null : String(idlesson),
  });
}

function useColors() {
  const brand = useBrand();
  const ground = brand((s) => s.learning.backgroundColor.search, colors.challenge);
  return {
    ground,
    first: legible(
      brand((s) => s.learning.search.titlePart1, colors.defi),
      ground,
    ),
    second: legible(
      brand((s) => s.learning.search.titlePart2, colors.white),
      ground,
    ),
    text: legible(colors.white, ground),
  };
}

/** Finds a product by its name or brand while the member types. */
export function SearchPage({ query, onSearch, results, isWaiting, ...props }: SearchPageProps) {
  const { t } = useTexts();
  const { ground, first, second, text } = useColors();

  function inPlaceOfResults() {
    if (isWaiting) return <Spinner size="large" on={ground} style={styles.spinner} />;
    const { fault } = props;
    if (fault) {
      const failure = fault.status === 'failed' ? fault.failure : undefined;
      return <FailureState failure={failure} onRetry={() => props.onRetry?.()} on={ground} />;
    }
    const hint = query === '' ? 'learning_search_description' : 'learning_search_empty';
    return <EmptyState text={t(hint)} on={ground} />;
  }

  return (
    <AppLayout
      backgroundColor={ground}
      backgroundImage={flashes.light}
      header={
        <View style={styles.head}>
          <View style={styles.top}>
            <TwoColorsTitle
              firstConfig={{ text: t('learning_search_search'), style: { color: first } }}
              secondConfig={{ text: ` ${t('learning_search_title')}`, style: { color: second } }}
              style={styles.title}
            />
            <CloseButton size={40} color={text} onPress={() => back()} />
          </View>
          <Input
            autoFocus
            icon="search"
            color={text}
            value={query}
            onChangeText={onSearch}
            placeholder={t('learning_search_placeholder')}
            enterKeyHint="search"
          />
        </View>
      }
      listKey={query}
      paginate={props.onMore}
      list={{
        data: pairsOf(results),
        keyExtractor: (row) => String(row[0]?.idproduct),
        renderItem: ({ item: row }) => <ProductRow items={row} onPress={openProduct} />,
        ListEmptyComponent: inPlaceOfResults(),
        ListFooterComponent:
          isWaiting && results.length ? (
            <Spinner size="large" on={ground} style={styles.more} />
          ) : undefined,
        contentContainerStyle: styles.results,
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    alignSelf: 'center',
    gap: 12,
    maxWidth: WIDEST,
    paddingBottom: 8,
    paddingHorizontal: GUTTER,
    paddingTop: 12,
    width: '100%',
  },
  top: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  title: { flex: 1 },
  results: { alignSelf: 'center', maxWidth: WIDEST, paddingTop: 16, width: '100%' },
  spinner: { marginTop: 30 },
  more: { height: 100 },
});
