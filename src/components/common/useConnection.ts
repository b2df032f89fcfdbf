import { useEffect, useState } from 'react';
import { watchConnection } from '@/platform/connection';

/** How long the good news stays. */
const NEWS_MS = 2000;

/** Whether the device is offline, and whether it has just come back. */
export function useConnection() {
  const [isOffline, setIsOffline] = useState(false);
  const [isBack, setIsBack] = useState(false);

  useEffect(() => {
    let wasOffline = false;
    return watchConnection((isConnected) => {
      setIsOffline(!isConnected);
      if (isConnected && wasOffline) setIsBack(true);
      wasOffline = !isConnected;
    });
  }, []);

  useEffect(() => {
    if (!isBack) return;
    const timer = setTimeout(() => setIsBack(false), NEWS_MS);
    return () => clearTimeout(timer);
  }, [isBack]);

  return { isOffline, isBack };
}
