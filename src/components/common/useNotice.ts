import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { showDialog } from './showDialog';

/**
 * Shows a message over any screen: `notice('common_error')`. `about`: its title, if the member may
 * have left the page that it concerns.
 */
export function useNotice() {
  const { t } = useTexts();
  return (key: TextKey, about?: TextKey) =>
    void showDialog({ title: about && t(about), text: t(key), confirm: t('common_close') });
}
