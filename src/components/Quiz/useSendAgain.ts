import { showDialog } from '@/components/common/showDialog';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';

/** Tells why answers have not got out, and asks whether to send them again. */
export function useSendAgain() {
  const { t } = useTexts();
  return (reason: TextKey, isKept = true) =>
    showDialog({
      title: t(reason),
      text: isKept ? t('common_answers_kept') : undefined,
      confirm: t('common_retry'),
      cancel: t('common_close'),
    });
}
