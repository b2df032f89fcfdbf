import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

const ROUND = 360;
const TURN_MS = 5000;
/** Full speed in degrees per millisecond: the wheel goes round six times in `TURN_MS`. */
const SPEED = (6 * ROUND) / TURN_MS;
/** Shortest time for a smooth stop. */
const BRAKING_MS = 1500;

const native = { useNativeDriver: Platform.OS !== 'web' };

const rounds = (angle: Animated.Value) =>
  Animated.loop(
    Animated.timing(angle, {
      ...native,
      toValue: ROUND,
      duration: ROUND / SPEED,
      easing: Easing.linear,
    }),
  );

/**
 * Slows the wheel down until it stops at `to` degrees. It covers at least a third of `free`, the
 * distance at full speed in that time.
 */
function braking(from: number, to: number, duration: number) {
  const free = SPEED * duration;
  const minAngle = from + free / 3;
  const toValue = minAngle + ((((to - minAngle) % ROUND) + ROUND) % ROUND);
  const start = free / (toValue - from);
  const easing = (time: number) => start * time * (1 - time) ** 2 + time * time * (3 - 2 * time);
  return { toValue, easing };
}

/**
 * Rotation of a wheel. `turn` takes a promise of the final angle, in degrees: the wheel spins until
 * that is known, and `turn` ends once it has stopped there.
 */
export function useTurning(start: number) {
  const isStill = useReducedMotion();
  const [angle] = useState(() => new Animated.Value(start));
  useEffect(() => () => angle.stopAnimation(), [angle]);

  async function turn(target: Promise<number>) {
    if (isStill) {
      angle.setValue(await target);
      return;
    }
    const begun = Date.now();
    angle.setValue(0);
    rounds(angle).start();
    const to = await target;
    // Stop by the end of the current turn.
    const duration = Math.max(TURN_MS - ((Date.now() - begun) % TURN_MS), BRAKING_MS);
    const from = await new Promise<number>((tell) => angle.stopAnimation(tell));
    const end = { ...native, duration, ...braking(from, to, duration) };
    await new Promise((rest) => Animated.timing(angle, end).start(rest));
  }

  return { angle, turn };
}
