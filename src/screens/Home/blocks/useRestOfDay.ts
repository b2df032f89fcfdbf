import { useEffect, useState } from 'react';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { clockText, secondsLeft } from './countdown';

/** Counts down to the end of the day of the last launch; "0h0m0s" until it is known. */
export function useRestOfDay(): string {
  const mark = useAppSelector((state) => selectLaunch(state).timestamp);
  const [left, setLeft] = useState<number>();

  useEffect(() => {
    if (!mark) return;
    const start = secondsLeft(mark);
    const begun = Date.now();
    // By the clock: a timer of a sleeping page falls behind.
    const tick = () => setLeft(Math.max(0, start - Math.round((Date.now() - begun) / 1000) + 1));
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [mark]);

  return mark ? clockText(left ?? secondsLeft(mark)) : '0h0m0s';
}
