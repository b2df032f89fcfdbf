import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { clockText, secondsLeft } from './countdown';

/**
 * Time left until midnight of the last launch's day; "0h0m0s" until it is known. The text isn't
 * updated while the page is covered.
 */
export function useDayCountdown(): string {
  const mark = useAppSelector((state) => selectLaunch(state).timestamp);
  const isFocused = useIsFocused();
  const [left, setLeft] = useState<number>();
  /** The launch's timestamp, and the device's time (which may be wrong) when it arrived. */
  const begun = useRef({ mark: 0, at: 0 });

  useEffect(() => {
    if (!mark) return;
    if (begun.current.mark !== mark) begun.current = { mark, at: Date.now() };
    if (!isFocused) return;
    const start = secondsLeft(mark);
    // Use the clock: timers fall behind while a page sleeps.
    const tick = () =>
      setLeft(Math.max(0, start - Math.round((Date.now() - begun.current.at) / 1000) + 1));
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [mark, isFocused]);

  return mark ? clockText(left ?? secondsLeft(mark)) : '0h0m0s';
}
