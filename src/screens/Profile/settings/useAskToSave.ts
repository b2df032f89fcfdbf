import { showDialog } from '@/components/common/showDialog';
import { useTexts } from '@/localization/useTexts';

/** Before a page is closed with changes that are not saved: they are saved, or dropped, or stay. */
export function useAskToSave() {
  const { t } = useTexts();
  return async (save: () => void, leave: () => void) => {
    const wantsSaved = await showDialog({
      title: t('common_unsaved'),
      confirm: t('profile_notifications_button'),
      cancel: t('common_discard'),
    });
    if (wantsSaved) save();
    else if (wantsSaved === false) leave();
  };
}
