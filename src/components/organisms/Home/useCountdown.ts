import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { clockText, secondsLeft } from './countdown';

/** Counts down to the end of the day of the last launch; "0h0m0s" until it is known. */
export function useCountdown(): string {
  const [left, setLeft] = useState<number>();

  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    let isHere = true;
    storage.get('last_update_new2').then(
      (mark) => {
        if (!isHere || !mark) return;
        const start = secondsLeft(Number(mark));
        const begun = Date.now();
        // By the clock: a timer of a sleeping page falls behind.
        const tick = () =>
          setLeft(Math.max(0, start - Math.round((Date.now() - begun) / 1000) + 1));
        timer = setInterval(tick, 1000);
      },
      () => undefined,
    );
    return () => {
      isHere = false;
      clearInterval(timer);
    };
  }, []);

  return left === undefined ? '0h0m0s' : clockText(left);
}
