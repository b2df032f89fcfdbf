import type { visitIdentityProvider as Native } from './identityProvider';

/** How long the browser may still take a step back in its history, which would end the visit. */
const STEP_MS = 150;

/**
 * The page itself goes there: phones block windows that open without a press. It starts anew with
 * the link that leads back. The promise ends only for those who take the browser's way back.
 */
export const visitIdentityProvider: typeof Native = (address) =>
  new Promise((resolve) => {
    window.addEventListener('pageshow', ({ persisted }) => persisted && resolve(null), {
      once: true,
    });
    setTimeout(() => location.replace(address), STEP_MS);
  });
