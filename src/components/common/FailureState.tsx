import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Failure } from '@/services/failure';
import { failure as picture } from '@/theme/firstPictures';
import { EmptyState, type EmptyStateProps } from './EmptyState';

type FailureStateProps = Pick<EmptyStateProps, 'on' | 'style'> & {
  /** Why nothing came. Absent where the server said no. */
  failure?: Failure | undefined;
  /** What such a no means here. */
  refusal?: TextKey | undefined;
  onRetry: () => void;
  isTrying?: boolean;
};

/** In the place of what could not be loaded: what went wrong, and another try. */
export function FailureState(props: FailureStateProps) {
  const { failure, refusal = 'common_error', onRetry, isTrying = false, ...look } = props;
  const { t } = useTexts();
  return (
    <EmptyState
      {...look}
      picture={picture}
      text={t(failure ? failureText(failure) : refusal)}
      action={{ label: t('common_retry'), onPress: onRetry, loading: isTrying }}
    />
  );
}
