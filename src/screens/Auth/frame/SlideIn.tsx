import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

const DURATION = 250;
/** How far it comes, in points. */
const WAY = 40;

interface SlideInProps {
  /** The way that the member goes through the steps: -1 is back. */
  direction: 1 | -1;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What a step shows comes in from where the member goes, and from the other side on the way back. */
export function SlideIn({ direction, children, style }: SlideInProps) {
  const isStill = useReducedMotion();
  const isFocused = useIsFocused();
  const [arrival] = useState(() => new Animated.Value(0));
  const [side, setSide] = useState(direction);

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      // Whoever sees this step again has come back to it.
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

  const translateX = arrival.interpolate({ inputRange: [0, 1], outputRange: [side * WAY, 0] });
  return (
    <Animated.View style={[style, { opacity: arrival, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}
