import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** False while another page covers this one. Always true outside of pages. */
export function useIsInFront(): boolean {
  const page = useContext(NavigationContext);
  const subscribe = useCallback(
    (tell: () => void) => {
      const stops = page && [page.addListener('focus', tell), page.addListener('blur', tell)];
      return () => stops?.forEach((stop) => void stop());
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
