import { useLayoutEffect, useRef } from 'react';

/**
 * For the actions of a button that rests for a moment: `pointerEvents` stops no keyboard, and phones
 * look at it before a busy app has drawn anew. A press may still find the action of the drawing
 * before; whether it rests is always that of the latest.
 */
export function useIgnoreEarlyPress(hasRested: boolean) {
  const latest = useRef(hasRested);
  useLayoutEffect(() => {
    latest.current = hasRested;
  });
  return (action: () => void) => () => {
    if (latest.current) action();
  };
}
