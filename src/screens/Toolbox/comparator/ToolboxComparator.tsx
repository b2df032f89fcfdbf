/*
 * Lets the member fill two slots, then offers to compare them. `usePair` holds the products and
 * tells which slot is open, `useCandidates` holds the search text and fills the list for that
 * slot, and `useComparison` sends the pair. A pressed or scanned product goes through `change`,
 * which keeps the three in step. Once no slot is open, the list gets no rows and the compare
 * button appears.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { Outcome } from '@/components/common/Outcome';
import { Spinner } from '@/components/common/Spinner';
import { ProductRow } from '@/components/Learning/ProductRow';
import { pairsOf, ROW_BY_ROW } from '@/components/Learning/rows';
import type { FoundProduct } from '@/components/Learning/useListedProducts';
import { AppLayout } from '@/components/layout/AppLayout';
import { column, GUTTER } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { usePreloadScreens } from '@/navigation/usePreloadScreens';
import { pictures } from '@/theme/pictures';
import { ComparatorTitle } from './ComparatorTitle';
import { ProductSlot } from './ProductSlot';
import { isComparable, useCandidates } from './useCandidates';
import { useComparison } from './useComparison';
import { type Slot, usePair } from './usePair';

/** The choice of two products of one kind to compare, by search or scan. */
export default function ToolboxComparator() {
  const { t } = useTexts();
  const { pair, openSlot, put } = usePair();
  // The product that candidates have to match is the one in the slot that isn't open.
  const other = openSlot === 'one' ? pair.two : pair.one;
  // Hooks must run on each render, so a slot is passed even if both are filled; the candidates are
  // then left unused.
  const { query, search, endSearch, candidates, found, minLetters } = useCandidates(
    openSlot ?? 'two',
    other,
  );
  const comparison = useComparison(pair);
  usePreloadScreens(
    () => import('./ToolboxComparatorDetails'),
    () => import('../scan/ScanProduct'),
  );

  // The search text belongs to the slot just filled or emptied, and a pending or failed comparison
  // to the old pair. Without clearing both here, the text would turn up in the other slot's field
  // and an old error would stay with a new pair.
  function change(slot: Slot, product: FoundProduct | null) {
    put(slot, product);
    endSearch();
    comparison.reset();
  }

  // The first case that applies wins, so the order matters. Loading comes before the last case, so
  // that "no result" isn't claimed while the server is still searching.
  function inPlaceOfCandidates() {
    if (!openSlot) return <Outcome text={comparison.fault && t(comparison.fault)} isGood={false} />;
    if (query === '' && !other) {
      const picture = pictures.toolbox.comparator;
      return <EmptyState picture={picture} text={t('toolbox_comparator_placeholder')} />;
    }
    if (found.status === 'loading') return <Spinner size="large" style={styles.spinner} />;
    if (found.fault) return <FailureState fault={found.fault} onRetry={found.more} />;
    // A scan can find a product that isn't comparable.
    if (other && !isComparable(other)) {
      return <EmptyState text={t('comparator_impossible_compare')} />;
    }
    // For the first slot "ca" is short, as 2 < 3, and gets the hint about letters. An empty query
    // doesn't count as short: with the other product chosen, candidates are listed without typing.
    const isShort = query !== '' && query.length < minLetters;
    return (
      <EmptyState
        text={t(isShort ? 'common_min_letters' : 'common_no_result', { count: minLetters })}
      />
    );
  }

  // The callback given to the scan page keeps the slot it was opened for, so the scanned product
  // lands there whatever slot is open by then.
  const headOf = (slot: Slot) => (
    <ProductSlot
      index={slot === 'one' ? 1 : 2}
      product={pair[slot]}
      onEmpty={() => change(slot, null)}
      query={query}
      onSearch={search}
      onScan={() =>
        go(ROUTES.APP.COMMON.SCANPRODUCT, { onChosen: (product) => change(slot, product) })
      }
    />
  );

  // The second slot is rendered only beside a filled first one. So at most one search field is on
  // screen, although both slots receive the same text.
  return (
    <AppLayout
      onClose={() => back()}
      semiButtonConfig={{
        label: t('toolbox_comparator_button_search'),
        action: comparison.compare,
        loading: comparison.isWaiting,
        isHidden: openSlot !== null,
      }}
      listKey={openSlot ?? ''}
      list={{
        data: pairsOf(openSlot ? candidates : []),
        // Candidates contain no product twice, so the id of a row's first product is enough to
        // identify the row.
        keyExtractor: (row) => String(row[0]?.idproduct),
        renderItem: ({ item: row }) => (
          <ProductRow
            isPlain
            items={row}
            onPress={(product) => openSlot && change(openSlot, product)}
          />
        ),
        ListEmptyComponent: inPlaceOfCandidates(),
        ...ROW_BY_ROW,
      }}
    >
      <ComparatorTitle />
      <View style={styles.head}>
        {headOf('one')}
        {pair.one && headOf('two')}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  head: {
    ...column,
    gap: 16,
    paddingBottom: 20,
    paddingHorizontal: GUTTER,
  },
  spinner: { marginTop: 30 },
});
