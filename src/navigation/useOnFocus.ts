import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs whenever the screen comes to the front; what it gives back, when the screen is covered. */
export function useOnFocus(run: () => unknown): void {
  const isFocused = useIsFocused();
  const arrive = useEffectEvent(run);
  useEffect(() => {
    if (!isFocused) return;
    const leave = arrive();
    return typeof leave === 'function' ? () => void leave() : undefined;
  }, [isFocused]);
}
