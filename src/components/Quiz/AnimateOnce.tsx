import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** The animation of an answer once it is judged. */
export const moveOf = (mark: AnswerMark | undefined) =>
  mark === 'right' ? 'pop' : mark === 'wrong' ? 'shake' : undefined;

type AnimateOnceProps = {
  /** Name of the animation, which plays once whenever the name changes. */
  move: keyof typeof moves | undefined;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Animates its content once, unless the member prefers reduced motion. */
export function AnimateOnce({ move, children, style }: AnimateOnceProps) {
  const isStill = useReducedMotion();
  return <AnimatedView style={[style, !isStill && move && moves[move]]}>{children}</AnimatedView>;
}

const x = (translateX: number) => ({ transform: [{ translateX }] });
const scale = (size: number) => ({ transform: [{ scale: size }] });

const moves = keyframes({
  /** Slides the content in from the right. */
  enter: {
    animationDuration: '220ms',
    animationName: { from: { opacity: 0, ...x(20) }, to: { opacity: 1, ...x(0) } },
    animationTimingFunction: 'ease-out',
  },
  /** Animation of a right answer. */
  pop: {
    animationDuration: '420ms',
    animationName: {
      '0%': scale(1),
      '30%': scale(1.07),
      '60%': scale(0.98),
      '80%': scale(1.02),
      '100%': scale(1),
    },
  },
  /** Animation of a wrong answer. */
  shake: {
    animationDuration: '420ms',
    animationName: {
      '0%': x(0),
      '20%': x(-9),
      '40%': x(8),
      '60%': x(-6),
      '80%': x(4),
      '100%': x(0),
    },
  },
});
