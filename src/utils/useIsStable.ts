import { useEffect, useState } from 'react';

/** Longer than the pause in most double taps. */
const REST_MS = 350;

/** Longer than slow double taps, for taps that can't be undone. */
export const LONG_REST_MS = 450;

/** Whether the value has been stable for `rest` ms, longer than a double tap. */
export function useIsStable<Value extends string | number | boolean>(
  value: Value,
  rest = REST_MS,
): boolean {
  const [rested, setRested] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setRested(value), rest);
    return () => clearTimeout(timer);
  }, [value, rest]);
  return rested === value;
}
