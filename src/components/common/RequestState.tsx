import type { TextKey } from '@/localization/texts/types';
import type { Failed } from '@/state/framework/operation';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import { FailureState } from './FailureState';
import { SkeletonRows } from './SkeletonRows';

type RequestStateProps = {
  isAsking: boolean;
  /** Why the request failed. */
  fault: Failed | null;
  retry: () => unknown;
  /** What a refusal means here. */
  refusal?: TextKey | undefined;
  /** Shown if the answer is empty. */
  empty?: EmptyStateProps | false;
  /** Background colour, if it isn't the page's. */
  on?: string | undefined;
};

/** Replaces requested content that is loading, has failed to load, or is empty. */
export function RequestState({ isAsking, fault, retry, refusal, empty, on }: RequestStateProps) {
  if (isAsking) return <SkeletonRows />;
  if (fault) {
    return <FailureState fault={fault} refusal={refusal} onRetry={() => void retry()} on={on} />;
  }
  return empty ? <EmptyState {...empty} on={on} /> : null;
}
