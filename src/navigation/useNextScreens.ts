import { useEffect } from 'react';

type Load = () => Promise<unknown>;

/** Fetches what can come next while the member types or waits: on bad Wi-Fi it would open blank. */
export function useNextScreens(...loads: Load[]): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whichever functions come later
  useEffect(() => {
    // A failure is told when the screen is really opened.
    for (const load of loads) load().catch(() => undefined);
  }, []);
}
