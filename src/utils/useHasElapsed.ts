import { useState } from 'react';
import { useTimeout } from './useTimeout';

/** True once `after` ms have passed since the first render. */
export function useHasElapsed(after: number): boolean {
  const [hasCome, setHasCome] = useState(false);
  useTimeout(after, true, () => setHasCome(true));
  return hasCome;
}
