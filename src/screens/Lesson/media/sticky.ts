import type { Animated } from 'react-native';

/**
 * Holds a view back once the page has scrolled so far: what is left of it then stays at the top.
 * `offset` is driven by the phone itself, without a detour through the app's code.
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
