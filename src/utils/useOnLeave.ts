import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs when the page closes and, on iOS only, when the member leaves the app. */
export function useOnLeave(run: (isAppLeft: boolean) => void): void {
  const leave = useEffectEvent(run);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'inactive') leave(true);
    });
    return () => {
      subscription.remove();
      leave(false);
    };
  }, []);
}
