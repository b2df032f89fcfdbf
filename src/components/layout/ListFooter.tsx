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
  /** Shown if the list is empty. */
  empty: EmptyStateProps;
  /** Background colour behind the footer. */
  on?: string;
  /** Message if the server refuses the request. */
  refusal?: TextKey;
};

/**
 * Shown below the rows of a list that loads in pages, or instead of them: a spinner, an empty
 * message, or an error with a retry.
 *
 *     list={{ data: found.items, ListFooterComponent: <ListFooter pages={found} empty={{ text }} /> }}
 */
export function ListFooter({ pages, empty, ...words }: ListFooterProps) {
  const { items, status, fault, isWhole, more } = pages;
  const hasRows = items.length > 0;
  if (status === 'more') return <Spinner on={words.on} style={styles.more} />;
  // No skeleton after the last row was deleted: the list is known to be empty.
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
