import { useEffect, useRef } from 'react';

/** Runs the last of several calls, once the member pauses: what is typed is searched whole. */
export function useDebounce<Args extends unknown[]>(run: (...args: Args) => void, pause = 250) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => run(...args), pause);
  };
}
