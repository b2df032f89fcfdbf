import type { TextKey } from '@/localization/texts/types';
import { useTimeout } from '@/utils/useTimeout';

/**
 * Asks the member to check the connection if an answer takes over 20 s. When it comes later, it still
 * counts.
 */
export const useSlowWarning = (isWaiting: boolean, warn: (text: TextKey) => void) =>
  useTimeout(20_000, isWaiting, () => warn('popup_internet'));
