import { useEffect, useEffectEvent } from 'react';

/** Runs `effect` once, when the component is first shown, and what it returns when it goes. */
export function useMount(effect: () => unknown): void {
  const onMount = useEffectEvent(effect);
  useEffect(() => {
    const leave = onMount();
    return typeof leave === 'function' ? () => void leave() : undefined;
  }, []);
}
