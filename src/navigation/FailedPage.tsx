import { Button } from '@/components/common/Button';
import { useBackOnline } from '@/components/layout/useBackOnline';
import { useConnection } from '@/components/layout/useConnection';
import { useTexts } from '@/localization/useTexts';
import { NoticePage } from './NoticePage';

export type FailedPageProps = { onRetry: () => void };

/** In the place of a screen that has failed, or whose code has not come. */
export function FailedPage({ onRetry }: FailedPageProps) {
  const { t } = useTexts();
  const { isOffline } = useConnection();
  useBackOnline(onRetry);
  return (
    <NoticePage isAlert title={t(isOffline ? 'popup_internet' : 'common_error')}>
      <Button label={t('common_retry')} onPress={onRetry} />
    </NoticePage>
  );
}
