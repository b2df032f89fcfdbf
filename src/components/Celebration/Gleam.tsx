import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { colors } from '@/theme/theme';

type GleamProps = {
  size: number;
  /** Of the corners. */
  radius: number;
  /** When it passes for the first time, in milliseconds. */
  delay?: number;
};

/** A light that runs over something precious, again and again. */
export function Gleam({ size, radius, delay = 0 }: GleamProps) {
  return (
    <View
      style={[styles.face, pauseOffscreen, { borderRadius: radius, height: size, width: size }]}
    >
      <AnimatedView style={[styles.light, moves.pass, { animationDelay: `${delay}ms` }]} />
    </View>
  );
}

/** Browsers would go on moving it where nobody sees it. */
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
