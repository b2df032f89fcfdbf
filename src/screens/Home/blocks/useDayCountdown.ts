import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { clockText, secondsLeft } from './countdown';

/**
 * Counts down to the end of the day of the last launch; "0h0m0s" until it is known. It rests while
 * the page is covered, and then goes on as if it had not.
 */
export function useDayCountdown(): string {
  const mark = useAppSelector((state) => selectLaunch(state).timestamp);
  const isFocused = useIsFocused();
  const [left, setLeft] = useState<number>();
  /** When the mark came, by the device's clock, which may be wrong. */
  const begun = useRef({ mark: 0, at: 0 });

  useEffect(() => {
    if (!mark) return;
    if (begun.current.mark !== mark) begun.current = { mark, at: Date.now() };
    if (!isFocused) return;
    const start = secondsLeft(mark);
    // By the clock: a timer of a sleeping page falls behind.
    const tick = () =>
      setLeft(Math.max(0, start - Math.round((Date.now() - begun.current.at) / 1000) + 1));
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [mark, isFocused]);

  return mark ? clockText(left ?? secondsLeft(mark)) : '0h0m0s';
}
