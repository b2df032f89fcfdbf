import { useState } from 'react';
import { useTexts } from '@/localization/useTexts';
import { type Shared, share as shareText } from '@/platform/share';
import { useTimeout } from '@/utils/useTimeout';
import { showDialog } from './showDialog';

/** How long `isCopied` stays true. */
const NEWS_MS = 3000;

/**
 * Shares a text, or copies it if the device can't share. The button then says so:
 *
 *     const { share, isCopied } = useShare();
 *     <Button label={t(isCopied ? 'common_copied' : 'common_share')} onPress={() => share(offer)} />
 */
export function useShare() {
  const { t } = useTexts();
  const [isCopied, setIsCopied] = useState(false);

  useTimeout(NEWS_MS, isCopied, () => setIsCopied(false));

  async function share(shared: Shared) {
    try {
      setIsCopied((await shareText(shared)) === 'copied');
    } catch {
      // Neither sharing nor copying is allowed: show the text.
      await showDialog({ ...shared, text: shared.message, confirm: t('common_close') });
    }
  }

  return { share, isCopied };
}
