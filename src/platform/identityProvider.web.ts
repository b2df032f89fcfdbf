import type { visitIdentityProvider as Native } from './identityProvider';

/** Wait for a pending step back in the browser's history, which would cancel the navigation. */
const STEP_MS = 150;

/**
 * Replaces the app's page, as phones block new windows that no tap has opened. The link back starts
 * the app again: the promise resolves only if the member returns with the browser's Back.
 */
export const visitIdentityProvider: typeof Native = (address) =>
  new Promise((resolve) => {
    window.addEventListener('pageshow', ({ persisted }) => persisted && resolve(null), {
      once: true,
    });
    setTimeout(() => location.replace(address), STEP_MS);
  });
