import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { useHasCome } from '@/utils/useHasCome';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** How long the cards take to their places. */
const CARDS_MS = 1200;

/** How far the result has been told: who won, the scores in their places, and then the way on. */
export function useScene() {
  const isStill = useReducedMotion();
  const hasLanded = useHasCome(isStill ? 0 : LANDING_MS);
  const isPlaced = useHasCome(isStill ? 0 : LANDING_MS + CARDS_MS);

  return { isStill, hasLanded, isPlaced };
}
