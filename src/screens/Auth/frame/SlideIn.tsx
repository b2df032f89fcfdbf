import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

const DURATION = 250;
/** Distance that the content slides, in points. */
const DISTANCE = 40;

interface SlideInProps {
  /** 1: the member goes forward, -1: back. */
  direction: 1 | -1;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Slides a step's content in from the right, or from the left on the way back. */
export function SlideIn({ direction, children, style }: SlideInProps) {
  const isStill = useReducedMotion();
  const isFocused = useIsFocused();
  const [arrival] = useState(() => new Animated.Value(0));
  const [side, setSide] = useState(direction);

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      // When this step is shown again, the member has come back: slide in from the left.
      arrival.setValue(0);
      setSide(-1);
    };
  }, [isFocused, arrival]);

  useEffect(() => {
    if (!isFocused) return;
    Animated.timing(arrival, {
      toValue: 1,
      duration: isStill ? 0 : DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [isFocused, isStill, arrival]);

  const translateX = arrival.interpolate({ inputRange: [0, 1], outputRange: [side * DISTANCE, 0] });
  return (
    <Animated.View style={[style, { opacity: arrival, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
