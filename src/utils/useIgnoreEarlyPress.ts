import { useLayoutEffect, useRef } from 'react';

/** Makes a button ignore early presses; `pointerEvents` doesn't stop keys. */
export function useIgnoreEarlyPress(hasRested: boolean) {
  const latest = useRef(hasRested);
  useLayoutEffect(() => {
    latest.current = hasRested;
  });
  return (action: () => void) => () => {
    if (latest.current) action();
  };
}
