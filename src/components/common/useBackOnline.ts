import { useEffect, useEffectEvent } from 'react';
import { watchConnection } from '@/platform/connection';

/** Runs whenever the device has its connection again. Gives the way to stop. */
export function watchReturn(run: () => void): () => void {
  let wasOffline = false;
  return watchConnection((isConnected) => {
    if (isConnected && wasOffline) run();
    wasOffline = !isConnected;
  });
}

/** The same for as long as something is drawn. */
export function useBackOnline(run: () => unknown): void {
  const react = useEffectEvent(run);
  useEffect(() => watchReturn(() => void react()), []);
}
