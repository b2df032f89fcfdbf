import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import { colors } from '@/theme/theme';
import { Gleam } from './Gleam';
import { Rays } from './Rays';

/** Duration of the medal's flight; the other animations follow it. */
export const LANDING_MS = 900;

type MedalSceneProps = {
  picture: number | string;
  size: number;
  /** The medal has just been won: add a shock wave when it lands. */
  isNew: boolean;
  isStill: boolean;
};

/** A medal that flies in and lands in front of rays of light. */
export function MedalScene({ picture, size, isNew, isStill }: MedalSceneProps) {
  const side = { height: size, width: size };
  const disc = [side, { borderRadius: size / 2 }];
  return (
    <View style={[styles.scene, side]}>
      <Rays size={size * 3} isStill={isStill} />
      {isNew && !isStill && <AnimatedView style={[styles.wave, disc, moves.wave]} />}
      <AnimatedView style={!isStill && moves.fly}>
        <Image source={picture} contentFit="contain" style={side} />
        {!isStill && <Gleam size={size} radius={size / 2} delay={LANDING_MS + 250} />}
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { alignItems: 'center', justifyContent: 'center' },
  wave: { borderColor: colors.white, borderWidth: 6, opacity: 0, position: 'absolute' },
});

const moves = keyframes({
  fly: {
    animationDuration: `${LANDING_MS}ms`,
    animationFillMode: 'backwards',
    animationName: {
      '0%': {
        animationTimingFunction: 'ease-out',
        opacity: 0,
        transform: [{ perspective: 800 }, { translateY: 90 }, { scale: 0.1 }, { rotateY: '0deg' }],
      },
      '20%': { opacity: 1 },
      '70%': {
        animationTimingFunction: 'ease-in',
        transform: [
          { perspective: 800 },
          { translateY: -8 },
          { scale: 1.22 },
          { rotateY: '960deg' },
        ],
      },
      '90%': {
        animationTimingFunction: 'ease-out',
        transform: [
          { perspective: 800 },
          { translateY: 0 },
          { scale: 0.93 },
          { rotateY: '1080deg' },
        ],
      },
      '100%': {
        transform: [{ perspective: 800 }, { translateY: 0 }, { scale: 1 }, { rotateY: '1080deg' }],
      },
    },
  },
  wave: {
    animationDelay: `${LANDING_MS * 0.86}ms`,
    animationDuration: '650ms',
    animationName: {
      from: { opacity: 0.9, transform: [{ scale: 0.8 }] },
      to: { opacity: 0, transform: [{ scale: 2.3 }] },
    },
    animationTimingFunction: 'ease-out',
  },
});
