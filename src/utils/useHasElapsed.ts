import { useState } from 'react';
import { useTimeout } from './useTimeout';

/** True once `after` ms have passed since the first render. */
export function useHasElapsed(after: number): boolean {
  const [hasElapsed, setHasElapsed] = useState(false);
  useTimeout(after, true, () => setHasElapsed(true));
  return hasElapsed;
}
