import { useEffect, useState } from 'react';

/** Longer than the pause in a double tap. */
const REST_MS = 450;

/**
 * Whether the value has stayed the same for a moment, also since it was first drawn. Until then a
 * second press may still be on its way, which was meant for what stood there before.
 */
export function useHasRested<Value extends string | number | boolean>(value: Value): boolean {
  const [rested, setRested] = useState<Value>();
  useEffect(() => {
    const timer = setTimeout(() => setRested(value), REST_MS);
    return () => clearTimeout(timer);
  }, [value]);
  return rested === value;
}
