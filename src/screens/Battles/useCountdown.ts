import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { localDate } from '@/utils/localDate';

/** Days, hours, minutes and seconds until `end`; all 0 afterwards. */
export function useCountdown(end: string | null | undefined): number[] {
  const isFocused = useIsFocused();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isFocused]);

  const seconds = Math.max(0, Math.floor((localDate(end ?? '').getTime() - now) / 1000)) || 0;
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return [Math.floor(hours / 24), hours % 24, minutes % 60, seconds % 60];
}
