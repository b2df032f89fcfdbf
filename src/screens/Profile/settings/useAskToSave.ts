import { useRef } from 'react';
import { showDialog } from '@/components/common/showDialog';
import { useTexts } from '@/localization/useTexts';

/** Asks what to do with unsaved changes before a page closes: save, discard or keep editing. */
export function useAskToSave() {
  const { t } = useTexts();
  /** The navigation that waits for the answer. */
  const pending = useRef<(() => void) | null>(null);
  return async (save: () => void, leave: () => void) => {
    const isAsked = pending.current !== null;
    pending.current = leave;
    // The question is already open: "Close" was double-tapped, or a notification was opened.
    if (isAsked) return;
    const wantsSaved = await showDialog({
      title: t('common_unsaved'),
      confirm: t('profile_notifications_button'),
      cancel: t('common_discard'),
    });
    const goOn = pending.current;
    pending.current = null;
    if (wantsSaved) save();
    else if (wantsSaved === false) goOn();
  };
}
