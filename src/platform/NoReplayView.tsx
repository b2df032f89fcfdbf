import { useEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View, type ViewProps } from 'react-native';

/** A style that only browsers have. */
type Moves = { animationKeyframes?: object };

/** Puts an animation at its end, as if it had started long ago. */
const OVER = { animationDelay: '-1000s' } as object;

/** Browsers restart animations when a page is shown again: keep finished ones at their end. */
export function NoReplayView({ style, ...props }: ViewProps) {
  const view = useRef<HostInstance>(null);
  const { animationKeyframes: move } = (StyleSheet.flatten(style) ?? {}) as Moves;
  const [ended, setEnded] = useState<object>();

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const end = ({ target }: Event) => target === element && setEnded(move);
    element.addEventListener('animationend', end);
    return () => {
      element.removeEventListener('animationend', end);
      // If the same animation is set again later, it must play again.
      setEnded(undefined);
    };
  }, [move]);

  return <View {...props} ref={view} style={[style, move && move === ended && OVER]} />;
}
