import { useState } from 'react';
import { useAfter } from './useAfter';

/** True once so many milliseconds have passed since it was first drawn: then a next part begins. */
export function useHasCome(after: number): boolean {
  const [hasCome, setHasCome] = useState(false);
  useAfter(after, true, () => setHasCome(true));
  return hasCome;
}
