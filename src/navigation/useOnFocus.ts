import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Runs whenever the screen comes to the front, and while it is there whenever `subject` changes;
 * what it gives back, before the next time and when the screen is covered.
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
