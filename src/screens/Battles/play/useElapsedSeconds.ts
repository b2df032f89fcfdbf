import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Counts the seconds spent on this page; pauses while another page covers it. */
export function useElapsedSeconds(isRunning: boolean): number {
  const isFocused = useIsFocused();
  const [seconds, setSeconds] = useState(0);
  const counts = isRunning && isFocused;

  useEffect(() => {
    if (!counts) return;
    const timer = setInterval(() => setSeconds((passed) => passed + 1), 1000);
    return () => clearInterval(timer);
  }, [counts]);

  return seconds;
}
