import { useEffect, useEffectEvent } from 'react';

/** Runs `effect` on mount, and the function that it returns on unmount. */
export function useMount(effect: () => unknown): void {
  const onMount = useEffectEvent(effect);
  useEffect(() => {
    const leave = onMount();
    return typeof leave === 'function' ? () => void leave() : undefined;
  }, []);
}
