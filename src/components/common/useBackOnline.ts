import { useEffect, useEffectEvent } from 'react';
import { watchConnection } from '@/platform/connection';

/** Calls `run` whenever the device is back online. Returns a function that stops it. */
export function onBackOnline(run: () => void): () => void {
  let wasOffline = false;
  return watchConnection((isConnected) => {
    if (isConnected && wasOffline) run();
    wasOffline = !isConnected;
  });
}

/** Resolves as soon as the device is online. */
export async function untilOnline(): Promise<void> {
  let stop = () => {};
  await new Promise<void>((resolve) => {
    stop = watchConnection((isConnected) => isConnected && resolve());
  });
  stop();
}

/** Calls `run` whenever the device is back online, while the component is mounted. */
export function useBackOnline(run: () => unknown): void {
  const react = useEffectEvent(run);
  useEffect(() => onBackOnline(() => void react()), []);
}
