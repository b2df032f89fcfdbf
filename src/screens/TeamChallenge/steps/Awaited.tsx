import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import { useTexts } from '@/localization/useTexts';
import type { Build } from '../wizard/useBuild';

type AwaitedProps = { build: Build; isEmpty: boolean };

/** In the place of what follows the choices: it is on its way, has failed, or there is none. */
export function Awaited({ build: { isAsking, fault, retry }, isEmpty }: AwaitedProps) {
  const { t } = useTexts();
  if (isAsking) return <SkeletonRows count={3} height={100} />;
  if (fault) {
    const failure = fault.status === 'failed' ? fault.failure : undefined;
    return <FailureState failure={failure} onRetry={retry} />;
  }
  return isEmpty ? <EmptyState text={t('common_no_result')} /> : null;
}
