import { useEffect, useEffectEvent } from 'react';

/**
 * Runs so many milliseconds after `subject` has come, unless it goes before that; another one in its
 * place begins the time anew: `useTimeout(3000, isCopied, () => setIsCopied(false))`.
 */
export function useTimeout(pause: number, subject: unknown, run: () => unknown): void {
  const react = useEffectEvent(run);
  useEffect(() => {
    if (subject === undefined || subject === null || subject === false) return;
    const timer = setTimeout(() => react(), pause);
    return () => clearTimeout(timer);
  }, [pause, subject]);
}
