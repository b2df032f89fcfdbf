import { useState } from 'react';
import { useTexts } from '@/localization/useTexts';
import { useBackOnline } from './useBackOnline';

/** What went wrong. Once the connection is back, nobody is asked any more to check it. */
export function useCurrentFault(text: string | undefined): string | undefined {
  const { t } = useTexts();
  const [past, setPast] = useState<string>();
  useBackOnline(() => setPast(text));
  // The same words may come again.
  if (past && !text) setPast(undefined);
  return text === past && text === t('popup_internet') ? undefined : text;
}
