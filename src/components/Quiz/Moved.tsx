import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { useReducedMotion } from '@/utils/useReducedMotion';

type Steps = { scale?: number[]; x?: number[]; opacity?: number[] };

/** Each movement in equal steps, from where it begins to where it rests. */
const MOVES = {
  /** Comes in from the right. */
  enter: { x: [30, 8, 0], opacity: [0, 0.8, 1] },
  /** Jumps for joy. */
  pop: { scale: [1, 1.07, 0.98, 1.02, 1] },
  /** Says no. */
  shake: { x: [0, -9, 8, -6, 4, 0] },
} satisfies Record<string, Steps>;

const DURATION_MS = { enter: 200, pop: 420, shake: 420 };

/** An answer that was judged moves by itself. */
export const moveOf = (mark: AnswerMark | undefined) =>
  mark === 'right' ? 'pop' : mark === 'wrong' ? 'shake' : undefined;

type MovedProps = {
  /** Moves once when this is given, or becomes another one. */
  move: keyof typeof MOVES | undefined;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Moves its content once, unless the member wants it still. */
export function Moved({ move, children, style }: MovedProps) {
  const isStill = useReducedMotion();
  const [way] = useState(() => new Animated.Value(move === 'enter' ? 0 : 1));

  useEffect(() => {
    if (!move || isStill) {
      way.setValue(1);
      return;
    }
    way.setValue(0);
    const duration = DURATION_MS[move];
    const run = Animated.timing(way, {
      duration,
      toValue: 1,
      useNativeDriver: Platform.OS !== 'web',
    });
    run.start();
    return () => run.stop();
  }, [move, isStill, way]);

  function along(steps: number[]) {
    const inputRange = steps.map((_, index) => index / (steps.length - 1));
    return way.interpolate({ inputRange, outputRange: steps });
  }

  const { scale = [1, 1], x = [0, 0], opacity = [1, 1] }: Steps = move ? MOVES[move] : {};
  return (
    <Animated.View
      style={[
        style,
        { opacity: along(opacity), transform: [{ translateX: along(x) }, { scale: along(scale) }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
