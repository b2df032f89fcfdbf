/*
 * Draws the search field and, below it, either results or what stands in for them: a spinner, a
 * failure or a hint. The query and the results belong to the caller, which hears of typing through
 * onSearch and of scrolling through onMore. The list's key is the id of the first result, so it
 * changes when another product comes out on top.
 */
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { Spinner } from '@/components/common/Spinner';
import type { ListedProduct } from '@/components/Learning/ProductCard';
import { ProductRow } from '@/components/Learning/ProductRow';
import { pairsOf, ROW_BY_ROW } from '@/components/Learning/rows';
import { SearchLayout } from '@/components/Learning/SearchLayout';
import { column } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { list } from '@/records/values';
import { fanalytics, toParam } from '@/services/analytics';
import type { Failed } from '@/state/framework/operation';

interface SearchPageProps {
  query: string;
  onSearch: (query: string) => void;
  /** Products found for the current query. */
  results: readonly ListedProduct[];
  /** Whether results are still loading. */
  isWaiting?: boolean;
  /**
   * Asks for further results. If left out, the list does not paginate and a fault is not shown
   * under the results.
   */
  onMore?: () => void;
  /** Why the search failed. */
  fault?: Failed | null;
  onRetry?: () => void;
}

function openProduct(product: ListedProduct) {
  const { idproduct } = product;
  // The first lesson is the one opened. A product without lessons still opens, with idlesson
  // undefined.
  const idlesson = list(product.lessons)[0]?.idlesson;
  go(ROUTES.APP.LEARNING.DETAILS, { idproduct, idlesson, product });
  fanalytics.logEvent('lesson_view', {
    screen: 'learning_search',
    id_menu: 'learning_search',
    id_product: String(idproduct),
    id_lesson: toParam(idlesson),
  });
}

/** Finds a product by its name or brand while the member types. */
export function SearchPage({ query, onSearch, results, isWaiting, ...props }: SearchPageProps) {
  const { t } = useTexts();
  const failure = props.fault && (
    <FailureState fault={props.fault} onRetry={() => props.onRetry?.()} />
  );

  // Waiting is checked first, so a spinner covers a fault that is still set. With neither, an
  // empty query gets the description and a typed one the text for no matches.
  function inPlaceOfResults() {
    if (isWaiting) return <Spinner size="large" style={styles.spinner} />;
    if (failure) return failure;
    const hint = query === '' ? 'learning_search_description' : 'learning_search_empty';
    return <EmptyState text={t(hint)} />;
  }

  // Returns nothing without results, since the spinner or failure then stands in their place and
  // would appear twice. LearningSearchV2 leaves out onMore while the server has sent no items, so
  // stored matches are listed without the failure below them.
  function underResults() {
    if (!results.length) return undefined;
    if (isWaiting) return <Spinner size="large" style={styles.more} />;
    return props.onMore && failure ? failure : undefined;
  }

  return (
    <SearchLayout
      title={[t('learning_search_search'), t('learning_search_title')]}
      placeholder={t('learning_search_placeholder')}
      query={query}
      onSearch={onSearch}
      listKey={String(results[0]?.idproduct)}
      paginate={props.onMore}
      list={{
        data: pairsOf(results),
        keyExtractor: (row) => String(row[0]?.idproduct),
        renderItem: ({ item: row }) => <ProductRow items={row} onPress={openProduct} />,
        ListEmptyComponent: inPlaceOfResults(),
        ListFooterComponent: underResults(),
        contentContainerStyle: styles.results,
        ...ROW_BY_ROW,
      }}
    />
  );
}

const styles = StyleSheet.create({
  results: { ...column, paddingTop: 16 },
  spinner: { marginTop: 30 },
  more: { height: 100 },
});
