import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** The date, looked up anew whenever the member comes back to the app: it may have lain open overnight. */
export function useToday(): string {
  const [today, setToday] = useState(() => new Date().toDateString());
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () =>
      setToday(new Date().toDateString()),
    );
    return () => subscription.remove();
  }, []);
  return today;
}
