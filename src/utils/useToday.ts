import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

function toMidnight(): number {
  const midnight = new Date();
  midnight.setHours(24, 0, 1, 0);
  return midnight.getTime() - Date.now();
}

/**
 * Today's date, updated at midnight and whenever the member returns to the app, as the timers of a
 * sleeping phone stop.
 */
export function useToday(): string {
  const [today, setToday] = useState(() => new Date().toDateString());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day has its own end
  useEffect(() => {
    const look = () => setToday(new Date().toDateString());
    const subscription = AppState.addEventListener('change', look);
    const timer = setTimeout(look, toMidnight());
    return () => {
      subscription.remove();
      clearTimeout(timer);
    };
  }, [today]);
  return today;
}
