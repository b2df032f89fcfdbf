import { useEffect, useEffectEvent } from 'react';
import { watchConnection } from '@/platform/connection';

/** Runs whenever the device has its connection again. Gives the way to stop. */
export function onBackOnline(run: () => void): () => void {
  let wasOffline = false;
  return watchConnection((isConnected) => {
    if (isConnected && wasOffline) run();
    wasOffline = !isConnected;
  });
}

/** Resolves at once, or as soon as the device has a connection. */
export async function untilOnline(): Promise<void> {
  let stop = () => {};
  await new Promise<void>((resolve) => {
    stop = watchConnection((isConnected) => isConnected && resolve());
  });
  stop();
}

/** The same for as long as something is drawn. */
export function useBackOnline(run: () => unknown): void {
  const react = useEffectEvent(run);
  useEffect(() => onBackOnline(() => void react()), []);
}
