import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

const GROWING_MS = 350;

/** A height that grows to its next value instead of jumping there. */
export function useGentleHeight(height: number): Animated.Value {
  const isStill = useReducedMotion();
  const [value] = useState(() => new Animated.Value(height));
  useEffect(() => {
    const way = Animated.timing(value, {
      duration: isStill ? 0 : GROWING_MS,
      easing: Easing.inOut(Easing.quad),
      toValue: height,
      // A size can't be moved by the phone alone.
      useNativeDriver: false,
    });
    way.start();
    return () => way.stop();
  }, [height, isStill, value]);
  return value;
}
