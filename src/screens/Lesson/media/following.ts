import { Animated, type ScrollViewProps } from 'react-native';

/**
 * Gives `offset` how far a page is scrolled: `onScroll={following(offset)}`. The phone does it by
 * itself, without a detour through the app's code.
 */
export const following = (offset: Animated.Value): ScrollViewProps['onScroll'] =>
  Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: true });
