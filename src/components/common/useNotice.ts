import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { showDialog } from './showDialog';

/**
 * Tells the member something over whatever screen comes next: `notice('common_error')`. `about`: the
 * title of what it is about, where the member may be elsewhere by now.
 */
export function useNotice() {
  const { t } = useTexts();
  return (key: TextKey, about?: TextKey) =>
    void showDialog({ title: about && t(about), text: t(key), confirm: t('common_close') });
}
