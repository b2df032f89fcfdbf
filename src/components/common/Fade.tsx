import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

type FadeProps = {
  isShown: boolean;
  children?: ReactNode;
  /** Fades out slowly. Fading in is always quick. */
  isSlow?: boolean;
  /** Called when the keyboard's focus reaches hidden controls: show them. */
  onReached?: () => void;
  style?: StyleProp<ViewStyle>;
};

const QUICK_MS = 150;
const SLOW_MS = 1000;

/** Fades controls in and out, for instance over a picture. */
export function Fade({ isShown, isSlow = false, children, onReached, style }: FadeProps) {
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));
  useEffect(() => {
    const animation = Animated.timing(opacity, {
      duration: isStill ? 0 : isShown || !isSlow ? QUICK_MS : SLOW_MS,
      toValue: isShown ? 1 : 0,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    return () => animation.stop();
  }, [isShown, isSlow, isStill, opacity]);
  return (
    <Animated.View
      onFocus={isShown ? undefined : onReached}
      style={[style, isShown ? styles.shown : styles.gone, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shown: { pointerEvents: 'box-none' },
  gone: { pointerEvents: 'none' },
});
