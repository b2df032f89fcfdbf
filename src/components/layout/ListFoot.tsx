import { EmptyState, type EmptyStateProps } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import { Spinner } from '@/components/common/Spinner';
import type { TextKey } from '@/localization/texts/types';
import type { usePages } from '@/state/usePages';

type Pages = Pick<
  ReturnType<typeof usePages<unknown, unknown, object>>,
  'items' | 'status' | 'fault' | 'isWhole' | 'more'
>;

type ListFootProps = {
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
 *     list={{ data: found.items, ListFooterComponent: <ListFoot pages={found} empty={{ text }} /> }}
 */
export function ListFoot({ pages, empty, on, refusal }: ListFootProps) {
  const { items, status, fault, isWhole, more } = pages;
  const hasRows = items.length > 0;
  if (fault) return <FailureState fault={fault} refusal={refusal} onRetry={more} on={on} />;
  if (status === 'more') return <Spinner on={on} style={{ padding: 20 }} />;
  if (hasRows) return null;
  if (status === 'loading') return <SkeletonRows hasPicture />;
  return isWhole ? <EmptyState {...empty} on={on} /> : null;
}
