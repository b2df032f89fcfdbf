import { useState } from 'react';
import { useReducedMotion } from '@/utils/useReducedMotion';

/**
 * Whether a place is better than when the page opened, where movement may show it. -1: none yet;
 * undefined until the ranking is known.
 */
export function useHasClimbed(place: number | undefined): boolean {
  const isStill = useReducedMotion();
  const [first, setFirst] = useState(place);
  if (first === undefined && place !== undefined) setFirst(place);
  if (isStill || first === undefined || place === undefined || place < 0) return false;
  return first < 0 || place < first;
}
