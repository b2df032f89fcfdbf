import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** A size that grows or shrinks to its next value instead of jumping there. */
export function useAnimatedSize(size: number, duration: number): Animated.Value {
  const isStill = useReducedMotion();
  const [value] = useState(() => new Animated.Value(size));
  useEffect(() => {
    const way = Animated.timing(value, {
      duration: isStill ? 0 : duration,
      easing: Easing.inOut(Easing.quad),
      toValue: size,
      // A size can't be moved by the phone alone.
      useNativeDriver: false,
    });
    way.start();
    return () => way.stop();
  }, [duration, isStill, size, value]);
  return value;
}
