import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

type Scrolled = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * Gives `offset` how far a page is scrolled: `onScroll={trackScroll(offset, tell)}`. The phone does it
 * by itself, without a detour through the app's code; `tell` hears of it too.
 */
export const trackScroll = (offset: Animated.Value, tell: Scrolled): Scrolled =>
  Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
    listener: tell,
    useNativeDriver: true,
  });
