import type { TextKey } from '@/localization/texts/types';
import type { Failed } from '@/state/framework/operation';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import { FailureState } from './FailureState';
import { SkeletonRows } from './SkeletonRows';

type RequestStateProps = {
  isAsking: boolean;
  /** Why it has not come. */
  fault: Failed | null;
  retry: () => unknown;
  /** What a no of the server means here. */
  refusal?: TextKey | undefined;
  /** Said where it has come, and there is nothing in it. */
  empty?: EmptyStateProps | false;
  /** The colour behind it. */
  on?: string | undefined;
};

/** In the place of what the server is asked for: it is on its way, has failed, or there is none. */
export function RequestState({ isAsking, fault, retry, refusal, empty, on }: RequestStateProps) {
  if (isAsking) return <SkeletonRows />;
  if (fault) {
    return <FailureState fault={fault} refusal={refusal} onRetry={() => void retry()} on={on} />;
  }
  return empty ? <EmptyState {...empty} on={on} /> : null;
}
