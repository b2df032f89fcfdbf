import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `run` `pause` ms after `subject` was set, unless it is cleared before; a new subject
 * restarts the time: `useTimeout(3000, isCopied, () => setIsCopied(false))`.
 */
export function useTimeout(pause: number, subject: unknown, run: () => unknown): void {
  const react = useEffectEvent(run);
  useEffect(() => {
    if (subject === undefined || subject === null || subject === false) return;
    const timer = setTimeout(() => react(), pause);
    return () => clearTimeout(timer);
  }, [pause, subject]);
}
