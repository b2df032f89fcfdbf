import { recordError } from '@/services/crashReports';
import { devicePieces } from './devicePieces';
import type { followOtherTabs as Native } from './otherTabs';

/** Longest wait for the other tab to save its session. */
const LONGEST_WRITE_MS = 10_000;

/**
 * Pause after the other tab's first save: that may be of the old session, with the new one to
 * follow.
 */
const NEXT_SAVE_MS = 1000;

export const followOtherTabs: typeof Native = ({ stopSaving, takeOver }) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWriting = false;

  function reloadAfter(pause: number) {
    clearTimeout(timer);
    timer = setTimeout(async () => {
      // After a log-out, this tab may have saved the member once more before it was notified.
      const isMember = localStorage.getItem('state/auth.isAuthenticated') === 'true';
      if (isMember && !localStorage.getItem('userToken')) {
        localStorage.removeItem('persist:root');
        await devicePieces.write(new Map(), true).catch(recordError);
      }
      location.reload();
    }, pause);
  }

  window.addEventListener('storage', ({ key }) => {
    if (key === 'userToken') {
      stopSaving();
      isWriting = true;
      reloadAfter(LONGEST_WRITE_MS);
    } else if (key === 'persist:root') {
      if (isWriting) reloadAfter(NEXT_SAVE_MS);
      else if (!timer) takeOver();
      isWriting = false;
    }
  });
};
