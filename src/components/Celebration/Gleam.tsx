import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { colors } from '@/theme/theme';

type GleamProps = {
  size: number;
  radius: number;
  /** Milliseconds before the first pass. */
  delay?: number;
};

/** A reflection that sweeps over a medal or trophy again and again. */
export function Gleam({ size, radius, delay = 0 }: GleamProps) {
  return (
    <View
      style={[styles.face, pauseOffscreen, { borderRadius: radius, height: size, width: size }]}
    >
      <AnimatedView style={[styles.light, moves.pass, { animationDelay: `${delay}ms` }]} />
    </View>
  );
}

/** Otherwise browsers keep the animation running off-screen. */
const pauseOffscreen = Platform.OS === 'web' && ({ contentVisibility: 'auto' } as ViewStyle);

const styles = StyleSheet.create({
  face: { overflow: 'hidden', pointerEvents: 'none', position: 'absolute' },
  light: {
    backgroundColor: colors.white,
    height: '200%',
    left: '-40%',
    opacity: 0.45,
    position: 'absolute',
    top: '-50%',
    width: '22%',
  },
});

const moves = keyframes({
  pass: {
    animationDuration: '3.4s',
    animationFillMode: 'both',
    animationIterationCount: 'infinite',
    animationName: {
      '0%': { transform: [{ translateX: 0 }, { rotate: '24deg' }] },
      '28%': { transform: [{ translateX: 420 }, { rotate: '24deg' }] },
      '100%': { transform: [{ translateX: 420 }, { rotate: '24deg' }] },
    },
    animationTimingFunction: 'ease-in-out',
  },
});
