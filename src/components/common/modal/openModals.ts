import { useEffect, useSyncExternalStore } from 'react';

/** All open modals. */
const shown = new Set<object>();
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For dialogs that open automatically: they must not cover what the member has opened. */
export const useHasNoModal = () => useSyncExternalStore(subscribe, () => shown.size === 0);

/** Counts a modal for as long as it is shown. */
export function useCountModal(isShown: boolean): void {
  useEffect(() => {
    if (!isShown) return;
    const modal = {};
    shown.add(modal);
    tell();
    return () => {
      shown.delete(modal);
      tell();
    };
  }, [isShown]);
}
