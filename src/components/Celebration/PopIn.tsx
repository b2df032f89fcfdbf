import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { LANDING_MS } from './MedalScene';

type PopInProps = { children: ReactNode; isFlying: boolean; style?: StyleProp<ViewStyle> };

/** Text that pops up when the medal lands. */
export function PopIn({ children, isFlying, style }: PopInProps) {
  return <AnimatedView style={[style, isFlying && moves.appear]}>{children}</AnimatedView>;
}

const moves = keyframes({
  appear: {
    animationDelay: `${LANDING_MS * 0.85}ms`,
    animationDuration: '450ms',
    animationFillMode: 'backwards',
    animationName: {
      '0%': { opacity: 0, transform: [{ scale: 0.6 }] },
      '60%': { opacity: 1, transform: [{ scale: 1.08 }] },
      '100%': { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationTimingFunction: 'ease-out',
  },
});
