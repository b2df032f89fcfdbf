import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

/** Whether a page is scrolled further than `limit`. */
export function useIsScrolledPast(offset: Animated.Value, limit: number): boolean {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const name = offset.addListener(({ value }) => setIsPast(value > limit));
    return () => offset.removeListener(name);
  }, [limit, offset]);
  return isPast;
}
