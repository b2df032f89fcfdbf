import { useLayoutEffect, useRef } from 'react';

/**
 * Makes a button ignore presses until `isReady`. `pointerEvents` isn't enough: it doesn't stop keys,
 * and a busy phone may apply it late. A press may then still call the action of an earlier render, so
 * the latest `isReady` decides.
 */
export function useIgnoreEarlyPress(isReady: boolean) {
  const latest = useRef(isReady);
  useLayoutEffect(() => {
    latest.current = isReady;
  });
  return (action: () => void) => () => {
    if (latest.current) action();
  };
}
