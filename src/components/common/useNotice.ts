import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { showDialog } from './showDialog';

/** Tells the member something over whatever screen comes next: `notice('common_error')`. */
export function useNotice() {
  const { t } = useTexts();
  return (key: TextKey) => void showDialog({ text: t(key), confirm: t('common_close') });
}
