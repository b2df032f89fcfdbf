import { useEffect, useRef, useState } from 'react';
import { feedSelector } from '@/state/feeds/selectors';
import { useAppSelector } from '@/state/store';

/** Browsers tell of a press a moment after the finger has left. */
const PRESS_MS = 100;

/**
 * The feed's blocks; null while nothing is known of them. Nothing moves under a finger: what
 * arrives while the list is touched shows once it is let go. `touches` are props of that list.
 */
export function useHomeFeed() {
  const newest = useAppSelector(feedSelector);
  const [touched, setTouched] = useState<typeof newest>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function touch() {
    clearTimeout(timer.current);
    setTouched((held) => held ?? newest);
  }

  function letGo() {
    timer.current = setTimeout(() => setTouched(null), PRESS_MS);
  }

  const touches = { onTouchStart: touch, onTouchEnd: letGo, onTouchCancel: letGo };
  return { blocks: touched ?? newest, touches };
}
