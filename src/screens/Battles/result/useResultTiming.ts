import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { useHasElapsed } from '@/utils/useHasElapsed';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** How long the cards take to their places. */
const CARDS_MS = 1200;

/** How far the result has been told: who won, the scores in their places, and then the way on. */
export function useResultTiming() {
  const isStill = useReducedMotion();
  const hasLanded = useHasElapsed(isStill ? 0 : LANDING_MS);
  const isPlaced = useHasElapsed(isStill ? 0 : LANDING_MS + CARDS_MS);

  return { isStill, hasLanded, isPlaced };
}
