import type { keepForOffline as native } from './offline';

/** Lets a browser open the app without a connection; see `public/offline.js`. */
export const keepForOffline: typeof native = () => {
  // Only on a secure page; and a developer wants each page fresh.
  if (!navigator.serviceWorker || process.env.NODE_ENV !== 'production') return;
  navigator.serviceWorker.register('/offline.js').then(
    ({ active }) => active?.postMessage('keep'),
    // A private window may not allow it.
    () => undefined,
  );
};
