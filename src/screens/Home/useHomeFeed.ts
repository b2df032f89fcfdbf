import { useEffect, useRef, useState } from 'react';
import { feedSelector } from '@/state/feeds/selectors';
import { useAppSelector } from '@/state/store';

/** Browsers report a press shortly after the finger has lifted. */
const PRESS_MS = 100;

/**
 * The feed's blocks; null until they are known. While the list is touched, new blocks wait, so that
 * nothing moves under the finger. `touches`: props of that list.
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

  function release() {
    timer.current = setTimeout(() => setTouched(null), PRESS_MS);
  }

  const touches = { onTouchStart: touch, onTouchEnd: release, onTouchCancel: release };
  return { blocks: touched ?? newest, touches };
}
