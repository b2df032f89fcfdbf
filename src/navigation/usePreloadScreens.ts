import { useEffect } from 'react';

type Load = () => Promise<unknown>;

/** Older iPhones can't tell when their browser is idle. */
const whenIdle = globalThis.requestIdleCallback ?? ((run: () => void) => setTimeout(run, 500));

/**
 * Fetches what can come next while the member types or waits: on bad Wi-Fi it would open blank. Not at
 * once: to run its code would hold up the drawing of this page.
 */
export function usePreloadScreens(...loads: Load[]): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whichever functions come later
  useEffect(() => {
    whenIdle(
      () => {
        // A failure is told when the screen is really opened.
        for (const load of loads) load().catch(() => undefined);
      },
      { timeout: 1000 },
    );
  }, []);
}
