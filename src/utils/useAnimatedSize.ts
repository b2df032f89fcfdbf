import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** Animates a size to its next value. */
export function useAnimatedSize(size: number, duration: number): Animated.Value {
  const isStill = useReducedMotion();
  const [value] = useState(() => new Animated.Value(size));
  useEffect(() => {
    const animation = Animated.timing(value, {
      duration: isStill ? 0 : duration,
      easing: Easing.inOut(Easing.quad),
      toValue: size,
      // The native driver can't animate a size.
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [duration, isStill, size, value]);
  return value;
}
