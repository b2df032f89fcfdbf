import { useState } from 'react';
import { useTimeout } from './useTimeout';

/** True once so many milliseconds have passed since it was first drawn: then a next part begins. */
export function useHasElapsed(after: number): boolean {
  const [hasCome, setHasCome] = useState(false);
  useTimeout(after, true, () => setHasCome(true));
  return hasCome;
}
