import { useEffect } from 'react';

type Load = () => Promise<unknown>;

/** Older iPhones lack `requestIdleCallback`. */
const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 500));

/**
 * Loads possible next screens while the member types or waits: on bad Wi-Fi they would open blank.
 * Waits until the browser is idle, as running their code would delay drawing this page.
 */
export function usePreloadScreens(...loads: Load[]): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whichever functions come later
  useEffect(() => {
    whenIdle(
      () => {
        // Ignore a failure: it is reported when the screen is really opened.
        for (const load of loads) load().catch(() => undefined);
      },
      { timeout: 1000 },
    );
  }, []);
}
