import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

type Scrolled = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/** Scroll handler that writes the scroll position to `offset`, natively, and also calls `tell`. */
export const trackScroll = (offset: Animated.Value, tell: Scrolled): Scrolled =>
  Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    listener: tell,
    useNativeDriver: true,
  });
