import { useState } from 'react';

/** Delay of the spinner: with shorter work, it would only flicker. */
const SOON_MS = 100;

/**
 * Whether the work started by a press is still running:
 *
 *     const [isWaiting, press] = useWaiting(onPress);
 */
export function useWaiting(
  run: (() => unknown) | undefined,
): [isWaiting: boolean, press: () => void] {
  const [isWaiting, setIsWaiting] = useState(false);

  function press() {
    const work = Promise.resolve(run?.());
    const timer = setTimeout(() => setIsWaiting(true), SOON_MS);
    void work.finally(() => {
      clearTimeout(timer);
      setIsWaiting(false);
    });
  }

  return [isWaiting, press];
}
