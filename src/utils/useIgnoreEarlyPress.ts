import { useLayoutEffect, useRef } from 'react';

/** Makes a button ignore early presses; `pointerEvents` doesn't stop keys. */
export function useIgnoreEarlyPress(isReady: boolean) {
  const latest = useRef(isReady);
  useLayoutEffect(() => {
    latest.current = isReady;
  });
  return (action: () => void) => () => {
    if (latest.current) action();
  };
}
