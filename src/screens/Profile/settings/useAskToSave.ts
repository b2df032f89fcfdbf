import { useRef } from 'react';
import { showDialog } from '@/components/common/showDialog';
import { useTexts } from '@/localization/useTexts';

/** Before a page is closed with changes that are not saved: they are saved, or dropped, or stay. */
export function useAskToSave() {
  const { t } = useTexts();
  /** The way that waits for the answer. */
  const way = useRef<(() => void) | null>(null);
  return async (save: () => void, leave: () => void) => {
    const isAsked = way.current !== null;
    way.current = leave;
    // By the second tap on "Close", or by a message that was tapped meanwhile.
    if (isAsked) return;
    const wantsSaved = await showDialog({
      title: t('common_unsaved'),
      confirm: t('profile_notifications_button'),
      cancel: t('common_discard'),
    });
    const goOn = way.current;
    way.current = null;
    if (wantsSaved) save();
    else if (wantsSaved === false) goOn();
  };
}
