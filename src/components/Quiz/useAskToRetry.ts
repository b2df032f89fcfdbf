import { showDialog } from '@/components/common/showDialog';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';

/** Says why answers couldn't be sent, and asks whether to retry. */
export function useAskToRetry() {
  const { t } = useTexts();
  return (reason: TextKey, isKept = true) =>
    showDialog({
      title: t(reason),
      text: isKept ? t('common_answers_kept') : undefined,
      confirm: t('common_retry'),
      cancel: t('common_close'),
    });
}
