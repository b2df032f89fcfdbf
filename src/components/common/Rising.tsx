import { useRef, useState } from 'react';
import { Animated, Easing, useWindowDimensions, type ViewProps } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

type RisingProps = ViewProps & {
  /** It sinks while its modal closes; phones then show a picture of it that fades. */
  isVisible: boolean;
};

/** A view that rises from the foot of the screen when it is drawn. */
export function Rising({ isVisible: _, style, ...props }: RisingProps) {
  const { height } = useWindowDimensions();
  const isStill = useReducedMotion();
  const [down] = useState(() => new Animated.Value(height));
  const isUp = useRef(false);
  return (
    <Animated.View
      {...props}
      onLayout={({ nativeEvent }) => {
        if (isUp.current) return;
        isUp.current = true;
        down.setValue(isStill ? 0 : nativeEvent.layout.height);
        if (isStill) return;
        const rise = { duration: 250, easing: Easing.out(Easing.cubic), toValue: 0 };
        Animated.timing(down, { ...rise, useNativeDriver: true }).start();
      }}
      style={[style, { transform: [{ translateY: down }] }]}
    />
  );
}
