import { StyleSheet } from 'react-native';
import type { EmptyStateProps } from '@/components/common/EmptyState';
import { RequestState } from '@/components/common/RequestState';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import { Spinner } from '@/components/common/Spinner';
import type { TextKey } from '@/localization/texts/types';
import type { usePages } from '@/state/usePages';
import { GUTTER } from './measures';

type Pages = Pick<
  ReturnType<typeof usePages<unknown, unknown, object>>,
  'items' | 'status' | 'fault' | 'isWhole' | 'more'
>;

type ListFooterProps = {
  pages: Pages;
  /** What is said of a list that has nothing in it. */
  empty: EmptyStateProps;
  /** The colour behind it. */
  on?: string;
  /** What a no of the server means here. */
  refusal?: TextKey;
};

/**
 * What a list that comes in pages says under its rows, or in their place: that more are coming, that
 * there are none, or what went wrong, with another try.
 *
 *     list={{ data: found.items, ListFooterComponent: <ListFooter pages={found} empty={{ text }} /> }}
 */
export function ListFooter({ pages, empty, ...words }: ListFooterProps) {
  const { items, status, fault, isWhole, more } = pages;
  const hasRows = items.length > 0;
  if (status === 'more') return <Spinner on={words.on} style={styles.more} />;
  // Whoever has just deleted the last row knows that there is none.
  if (status === 'loading' && !hasRows && !isWhole) return <SkeletonRows style={styles.rows} />;
  return (
    <RequestState
      {...words}
      isAsking={false}
      fault={fault}
      retry={more}
      empty={isWhole && !hasRows && empty}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: GUTTER },
  more: { padding: 20 },
});
