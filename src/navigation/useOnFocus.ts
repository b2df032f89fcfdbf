import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `run` when the screen gets the focus, and when one of the `subjects` changes while it is
 * focused. If `run` returns a function, that is the clean-up, as in `useEffect`.
 */
export function useOnFocus(run: () => unknown, ...subjects: readonly unknown[]): void {
  const isFocused = useIsFocused();
  const arrive = useEffectEvent(run);
  useEffect(() => {
    if (!isFocused) return;
    const leave = arrive();
    return typeof leave === 'function' ? () => void leave() : undefined;
  }, [isFocused, ...subjects]);
}
