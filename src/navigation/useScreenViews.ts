import { useRef } from 'react';
import { fanalytics } from '@/services/analytics';
import { navigationRef } from './navigate';

/** Reports each change of screen. Starting on the app's usual first screen isn't one. */
export function useScreenViews() {
  const last = useRef<string | undefined>(undefined);

  function onStateChange() {
    const name = navigationRef.getCurrentRoute()?.name;
    if (name && last.current && name !== last.current) {
      fanalytics.logScreenView(name);
    }
    last.current = name ?? last.current;
  }

  function onReady() {
    // If the app starts on a deeper screen, report that as a change.
    last.current = navigationRef.getRootState()?.routes[0]?.name;
    onStateChange();
  }

  return { onReady, onStateChange };
}
