import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { Defs, Path, RadialGradient, Stop, Svg } from '@/platform/svg';
import { colors } from '@/theme/theme';

const COUNT = 14;

/** Wedges around the middle of a square of 200. */
const wedges = Array.from({ length: COUNT }, (_, index) => {
  const point = (position: number) => {
    const angle = (2 * Math.PI * position) / COUNT;
    return `${100 + 100 * Math.cos(angle)} ${100 + 100 * Math.sin(angle)}`;
  };
  return `M100 100L${point(index - 0.24)}L${point(index + 0.24)}Z`;
}).join('');

type RaysProps = { size: number; isStill: boolean };

/** Slowly turning rays of light behind a medal or level. */
export function Rays({ size, isStill }: RaysProps) {
  const name = useId();
  const box = { height: size, marginLeft: -size / 2, marginTop: -size / 2, width: size };
  return (
    <AnimatedView style={[styles.centred, box, !isStill && moves.grow]}>
      <AnimatedView style={!isStill && moves.turn}>
        <Svg width={size} height={size} viewBox="0 0 200 200">
          <Defs>
            <RadialGradient id={name}>
              <Stop offset="0.2" stopColor={colors.white} stopOpacity={0.5} />
              <Stop offset="1" stopColor={colors.white} stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Path d={wedges} fill={`url(#${name})`} />
        </Svg>
      </AnimatedView>
    </AnimatedView>
  );
}

const styles = StyleSheet.create({
  centred: { left: '50%', pointerEvents: 'none', position: 'absolute', top: '50%' },
});

const moves = keyframes({
  grow: {
    animationDuration: '700ms',
    animationFillMode: 'backwards',
    animationName: {
      from: { opacity: 0, transform: [{ scale: 0.2 }] },
      to: { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationTimingFunction: 'ease-out',
  },
  turn: {
    animationDuration: '40s',
    animationIterationCount: 'infinite',
    animationName: {
      from: { transform: [{ rotate: '0deg' }] },
      to: { transform: [{ rotate: '360deg' }] },
    },
    animationTimingFunction: 'linear',
  },
});
