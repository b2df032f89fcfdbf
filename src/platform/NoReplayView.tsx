import { useEffect, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View, type ViewProps } from 'react-native';

/** What browsers know beside the styles of phones. */
type Moves = { animationKeyframes?: object };

/** Longer ago than any movement lasts. */
const OVER = { animationDelay: '-1000s' } as object;

/**
 * For browsers, which begin all movements of a page anew whenever it comes back into sight: what has
 * ended stays at its end.
 */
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
      // Given once more, it moves once more.
      setEnded(undefined);
    };
  }, [move]);

  return <View {...props} ref={view} style={[style, move && move === ended && OVER]} />;
}
