import { EmptyState, type EmptyStateProps } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import type { TextKey } from '@/localization/texts/types';
import type { Failed } from '@/state/framework/operation';

type AwaitedProps = {
  isAsking: boolean;
  /** Why it has not come. */
  fault: Failed | null;
  retry: () => unknown;
  /** What a no of the server means here. */
  refusal?: TextKey;
  /** Said where it has come, and there is nothing in it. */
  empty?: EmptyStateProps | false;
};

/** In the place of what the server is asked for: it is on its way, has failed, or there is none. */
export function Awaited({ isAsking, fault, retry, refusal, empty }: AwaitedProps) {
  if (isAsking) return <SkeletonRows count={4} height={96} />;
  if (fault) return <FailureState fault={fault} refusal={refusal} onRetry={() => void retry()} />;
  return empty ? <EmptyState {...empty} /> : null;
}
