import { useEffect, useRef } from 'react';

/** Runs only the last of several calls, after a pause: a search waits until typing stops. */
export function useDebounce<Args extends unknown[]>(run: (...args: Args) => void, pause = 250) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => run(...args), pause);
  };
}
