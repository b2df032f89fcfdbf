import { Asset } from 'expo-asset';
import type { keepForOffline as native } from './offline';

/** Long after the first screen, whose files it would hold up. */
const PAUSE = 3000;

/**
 * Lets a browser open the app without a connection; see `public/offline.js`. `picture`: tells that
 * there is none, and could not be fetched any more by then.
 */
export const keepForOffline: typeof native = (picture) => {
  // A developer wants each page fresh.
  if (process.env.NODE_ENV !== 'production') return;
  setTimeout(async () => {
    new Image().src = Asset.fromModule(picture).uri;
    // Only on a secure page, and a private window may not allow it.
    const worker = await navigator.serviceWorker?.register('/offline.js').catch(() => undefined);
    worker?.active?.postMessage('keep');
  }, PAUSE);
};
