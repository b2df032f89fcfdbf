import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type HostInstance, type StyleProp, type ViewStyle } from 'react-native';
import { passFocus } from './list/passFocus';
import { LEAVING_MS } from './useRowsWithExit';

type ShrinkProps = {
  children: ReactNode;
  isLeaving: boolean;
  /** Shrinks the width, for horizontal lists. */
  horizontal?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row that shrinks to nothing when it leaves the list; see `useRowsWithExit`. */
export function Shrink({ children, isLeaving, horizontal = false, style }: ShrinkProps) {
  const [size] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));
  const view = useRef<HostInstance>(null);

  useLayoutEffect(() => {
    if (isLeaving) passFocus(view.current);
  }, [isLeaving]);
  // With reduced motion, the row unmounts at once.
  useLayoutEffect(() => {
    const row = view.current;
    return () => passFocus(row);
  }, []);

  useEffect(() => {
    if (!isLeaving) return;
    const end = { duration: LEAVING_MS, easing: Easing.inOut(Easing.quad), toValue: 0 };
    // The native driver can't animate a size.
    const animation = Animated.parallel(
      [size, opacity].map((value) => Animated.timing(value, { ...end, useNativeDriver: false })),
    );
    animation.start();
    return () => animation.stop();
  }, [isLeaving, opacity, size]);

  const leaving = { opacity, overflow: 'hidden', pointerEvents: 'none' } as const;
  return (
    <Animated.View
      ref={view}
      aria-hidden={isLeaving}
      onLayout={({ nativeEvent: { layout } }) => {
        if (!isLeaving) size.setValue(horizontal ? layout.width : layout.height);
      }}
      style={[style, isLeaving && [leaving, horizontal ? { width: size } : { height: size }]]}
    >
      {children}
    </Animated.View>
  );
}
