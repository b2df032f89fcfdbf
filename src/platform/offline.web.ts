import type { keepForOffline as native } from './offline';

/** Delay in ms, so that the first screen's own requests go first. */
const PAUSE = 3000;

async function keep() {
  const kept = await navigator.serviceWorker?.register('/offline.js');
  // Some browsers check for a new release only after the app has been open for long.
  await kept?.update();
}

/** Makes the browser cache the app: see `public/offline.js`. */
export const keepForOffline: typeof native = () => {
  // Developers need the latest code, not a cached release.
  if (process.env.NODE_ENV !== 'production') return;
  // Private windows and insecure pages may not allow it.
  setTimeout(() => keep().catch(() => undefined), PAUSE);
};
