import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Failed } from '@/state/framework/operation';
import { failure as picture } from '@/theme/firstPictures';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import { useBackOnline } from './useBackOnline';

type FailureStateProps = Pick<EmptyStateProps, 'on' | 'style'> & {
  /** What went wrong. Undefined: the answer was unusable. */
  fault?: Failed | undefined;
  /** What a refusal means here. If given, a refusal is final: there is no retry button. */
  refusal?: TextKey | undefined;
  onRetry: () => void;
  isTrying?: boolean;
};

/**
 * Replaces content that couldn't be loaded: says why, and offers a retry, which runs automatically
 * once the device is back online.
 */
export function FailureState(props: FailureStateProps) {
  const { fault, refusal, onRetry, isTrying = false, ...look } = props;
  const { t } = useTexts();
  const isFinal = refusal !== undefined && fault?.status === 'refused';
  useBackOnline(() => fault?.status === 'failed' && onRetry());
  return (
    <EmptyState
      {...look}
      picture={picture}
      text={t(
        fault?.status === 'failed' ? failureText(fault.failure) : (refusal ?? 'common_error'),
      )}
      action={
        isFinal ? undefined : { label: t('common_retry'), onPress: onRetry, loading: isTrying }
      }
    />
  );
}
