import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** Whether a page is scrolled further than `limit`. */
export function useIsScrolledPast(offset: Animated.Value, limit: number): boolean {
  const [isBeyond, setIsBeyond] = useState(false);
  useEffect(() => {
    const name = offset.addListener(({ value }) => setIsBeyond(value > limit));
    return () => offset.removeListener(name);
  }, [limit, offset]);
  return isBeyond;
}
