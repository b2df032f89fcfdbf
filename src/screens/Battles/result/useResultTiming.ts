import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { useHasElapsed } from '@/utils/useHasElapsed';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** Duration of the cards' animation. */
const CARDS_MS = 1200;

/** Phases of the result page: XP after `hasLanded`, the button after `isPlaced`. */
export function useResultTiming() {
  const isStill = useReducedMotion();
  const hasLanded = useHasElapsed(isStill ? 0 : LANDING_MS);
  const isPlaced = useHasElapsed(isStill ? 0 : LANDING_MS + CARDS_MS);

  return { isStill, hasLanded, isPlaced };
}
