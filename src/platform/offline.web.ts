import { Asset } from 'expo-asset';
import type { keepForOffline as native } from './offline';

/** After all files of the first screen, which it would hold up. */
const PAUSE = 3000;

async function fetchPicture(picture: number) {
  const image = new Image();
  image.src = Asset.fromModule(picture).uri;
  await image.decode().catch(() => undefined);
}

/**
 * Lets a browser open the app without a connection; see `public/offline.js`. `picture`: tells that
 * there is none, and could not be fetched any more by then.
 */
export const keepForOffline: typeof native = (picture) => {
  // A developer wants each page fresh.
  if (process.env.NODE_ENV !== 'production') return;
  async function fetchAll() {
    await fetchPicture(picture);
    // Only on a secure page, and a private window may not allow it.
    const worker = await navigator.serviceWorker?.register('/offline.js').catch(() => undefined);
    worker?.active?.postMessage('keep');
  }
  const begin = () => setTimeout(fetchAll, PAUSE);
  if (document.readyState === 'complete') begin();
  else window.addEventListener('load', begin, { once: true });
};
