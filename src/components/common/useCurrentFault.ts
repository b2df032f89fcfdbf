import { useState } from 'react';
import { useTexts } from '@/localization/useTexts';
import { useBackOnline } from './useBackOnline';

/** Hides "no connection" once the device is online again. */
export function useCurrentFault(text: string | undefined): string | undefined {
  const { t } = useTexts();
  const [past, setPast] = useState<string>();
  useBackOnline(() => setPast(text));
  // Show the same error if it comes again.
  if (past && !text) setPast(undefined);
  return text === past && text === t('popup_internet') ? undefined : text;
}
