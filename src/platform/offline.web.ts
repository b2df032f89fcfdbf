import type { keepForOffline as native } from './offline';

/** Long after the first screen, whose files it would hold up. */
const PAUSE = 3000;

/** Lets a browser open the app without a connection; see `public/offline.js`. */
export const keepForOffline: typeof native = () => {
  // Only on a secure page; and a developer wants each page fresh.
  if (!navigator.serviceWorker || process.env.NODE_ENV !== 'production') return;
  setTimeout(async () => {
    // A private window may not allow it.
    const worker = await navigator.serviceWorker.register('/offline.js').catch(() => undefined);
    worker?.active?.postMessage('keep');
  }, PAUSE);
};
