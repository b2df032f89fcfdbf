import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Failed } from '@/state/framework/operation';
import { failure as picture } from '@/theme/firstPictures';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import { useBackOnline } from './useBackOnline';

type FailureStateProps = Pick<EmptyStateProps, 'on' | 'style'> & {
  /** Why nothing came. Absent where what came was of no use. */
  fault?: Failed | undefined;
  /** What a no of the server means here. It is its last word: no other try is offered then. */
  refusal?: TextKey | undefined;
  onRetry: () => void;
  isTrying?: boolean;
};

/**
 * In the place of what could not be loaded: what went wrong, and another try, which a connection that
 * is back makes by itself.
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
