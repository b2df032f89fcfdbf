import { useEffect, useState } from 'react';

/** Longer than the pause in most double taps. */
const DOUBLE_TAP_MS = 350;

/** Longer than slow double taps, for taps that can't be undone. */
export const SLOW_DOUBLE_TAP_MS = 450;

/** Whether the value has been stable for `duration` ms, by default longer than a double tap. */
export function useIsStable<Value extends string | number | boolean>(
  value: Value,
  duration = DOUBLE_TAP_MS,
): boolean {
  const [stable, setStable] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setStable(value), duration);
    return () => clearTimeout(timer);
  }, [value, duration]);
  return stable === value;
}
