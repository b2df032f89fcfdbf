import { useEffect } from 'react';
import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { BATTLE_STATUS } from '@/constants/enums';
import { vibrate } from '@/platform/vibrate';
import type { Battle } from '@/records/battle';
import { useHasCome } from '@/utils/useHasCome';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** How long the cards take to their places. */
const CARDS_MS = 1200;

/** How far the result has been told: who won, the scores in their places, and then the way on. */
export function useScene({ status }: Battle) {
  const isStill = useReducedMotion();
  const hasLanded = useHasCome(isStill ? 0 : LANDING_MS);
  const isPlaced = useHasCome(isStill ? 0 : LANDING_MS + CARDS_MS);

  useEffect(() => {
    if (!hasLanded || status === BATTLE_STATUS.WAITING) return;
    vibrate(status === BATTLE_STATUS.WIN ? 'success' : 'failure');
  }, [hasLanded, status]);

  return { isStill, hasLanded, isPlaced };
}
