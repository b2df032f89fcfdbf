import type { Animated } from 'react-native';

/**
 * Keeps a view at the top once the page is scrolled by `at`. The animation is native and doesn't
 * wait for JavaScript.
 */
export const sticky = (offset: Animated.Value, at: number): object => ({
  transform: [
    {
      translateY: offset.interpolate({
        inputRange: [at, at + 1],
        outputRange: [0, 1],
        extrapolateLeft: 'clamp',
      }),
    },
  ],
});
