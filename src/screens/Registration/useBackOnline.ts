import { useEffect, useEffectEvent } from 'react';
import { useConnection } from '@/components/layout/useConnection';

/** Runs when the device has its connection again. */
export function useBackOnline(run: () => void) {
  const { isBack } = useConnection();
  const react = useEffectEvent(run);
  useEffect(() => {
    if (isBack) react();
  }, [isBack]);
}
