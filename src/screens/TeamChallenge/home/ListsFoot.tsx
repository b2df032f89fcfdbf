import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import { pictures } from '@/theme/pictures';
import type { ChallengeLists } from './useChallengeLists';

type ListsFootProps = {
  lists: ChallengeLists;
  /** What is said where there is no challenge at all. */
  empty: string;
};

/** In the place of challenges that have not come, or don't exist. */
export function ListsFoot({ lists: { running, finished, load }, empty }: ListsFootProps) {
  const fault = running.fault ?? finished.fault;
  if (fault) {
    const failure = fault.status === 'failed' ? fault.failure : undefined;
    return <FailureState failure={failure} onRetry={load} />;
  }
  if (running.items.length + finished.items.length > 0) return null;
  if (running.isAsking || finished.isAsking) return <SkeletonRows count={4} height={110} />;
  return <EmptyState picture={pictures.challenge} text={empty} />;
}
