import { useEffect, useState } from 'react';
import { watchConnection } from '@/platform/connection';
import { useTimeout } from '@/utils/useTimeout';
import { useBackOnline } from './useBackOnline';

/** How long `isBack` stays true. */
const NEWS_MS = 2000;

/** Whether the device is offline, and whether it has just come back. */
export function useConnection() {
  const [isOffline, setIsOffline] = useState(false);
  const [isBack, setIsBack] = useState(false);
  useEffect(() => watchConnection((isConnected) => setIsOffline(!isConnected)), []);
  useBackOnline(() => setIsBack(true));
  useTimeout(NEWS_MS, isBack, () => setIsBack(false));
  return { isOffline, isBack };
}
