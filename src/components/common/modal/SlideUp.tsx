import { useRef, useState } from 'react';
import { Animated, Easing, useWindowDimensions, type ViewProps } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { PulledContext } from './Grip';

type SlideUpProps = ViewProps & {
  /** In browsers, `false` slides it down; phones fade the whole modal. */
  isVisible: boolean;
};

function moves(down: Animated.Value) {
  const glide = (easing: (value: number) => number) =>
    Animated.timing(down, { duration: 250, easing, toValue: 0, useNativeDriver: true }).start();
  return {
    rise: () => glide(Easing.out(Easing.cubic)),
    pull: (distance: number) => down.setValue(distance),
    release: (isClosing: boolean) => !isClosing && glide(Easing.out(Easing.quad)),
  };
}

/** A view that slides up from the bottom when it appears, and can be pulled down. */
export function SlideUp({ isVisible: _, style, children, ...props }: SlideUpProps) {
  const { height } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [down] = useState(() => new Animated.Value(height));
  const [move] = useState(() => moves(down));
  const isUp = useRef(false);
  return (
    <Animated.View
      {...props}
      onLayout={({ nativeEvent }) => {
        if (isUp.current) return;
        isUp.current = true;
        down.setValue(isStill ? 0 : nativeEvent.layout.height);
        if (!isStill) move.rise();
      }}
      style={[style, { transform: [{ translateY: down }] }]}
    >
      <PulledContext value={move}>{children}</PulledContext>
    </Animated.View>
  );
}
