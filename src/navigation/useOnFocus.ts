import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `run` whenever the screen gets the focus, and while it has it whenever `subject` changes.
 * If `run` returns a function, that is the clean-up, as in `useEffect`.
 */
export function useOnFocus(run: () => unknown, subject?: unknown): void {
  const isFocused = useIsFocused();
  const arrive = useEffectEvent(run);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject is another run
  useEffect(() => {
    if (!isFocused) return;
    const leave = arrive();
    return typeof leave === 'function' ? () => void leave() : undefined;
  }, [isFocused, subject]);
}
