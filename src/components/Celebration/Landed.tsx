import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { keyframes, Moving } from '@/platform/keyframes';
import { LANDING_MS } from './MedalScene';

type LandedProps = { children: ReactNode; isFlying: boolean; style?: StyleProp<ViewStyle> };

/** The words on what was won: they jump out once it has landed. */
export function Landed({ children, isFlying, style }: LandedProps) {
  return <Moving style={[style, isFlying && moves.appear]}>{children}</Moving>;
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
