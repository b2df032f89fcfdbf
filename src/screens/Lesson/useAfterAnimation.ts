import { useRef } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useReducedMotion } from '@/utils/useReducedMotion';

const ANIMATION_MS = 700;

/** Opens the next page after the pressed button's animation. Leaving the page cancels it. */
export function useAfterAnimation() {
  const isStill = useReducedMotion();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useOnFocus(() => () => clearTimeout(timer.current));
  return (run: () => void) => () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(run, isStill ? 0 : ANIMATION_MS);
  };
}
