import type { keepForOffline as native } from './offline';

/** The first screen needs the connection. */
const PAUSE = 3000;

async function keep() {
  const kept = await navigator.serviceWorker?.register('/offline.js');
  // Some browsers check for a new release only after the app has been open for long.
  await kept?.update();
}

/** Makes the browser keep the app: see `public/offline.js`. */
export const keepForOffline: typeof native = () => {
  // A developer wants each page fresh.
  if (process.env.NODE_ENV !== 'production') return;
  // Private windows and insecure pages may not allow it.
  setTimeout(() => keep().catch(() => undefined), PAUSE);
};
