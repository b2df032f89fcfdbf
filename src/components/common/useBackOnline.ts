import { useEffect, useEffectEvent } from 'react';
import { useConnection } from './useConnection';

/** Runs when the device has its connection again. */
export function useBackOnline(run: () => unknown) {
  const { isBack } = useConnection();
  const react = useEffectEvent(run);
  useEffect(() => {
    if (isBack) react();
  }, [isBack]);
}
