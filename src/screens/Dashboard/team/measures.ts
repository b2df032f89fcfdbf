import type { Animated } from 'react-native';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';

/** On larger screens more colleagues are seen, not larger ones. */
const MAX_PHONE_WIDTH = 420;
const GAP = 12;

/** Of the row of the team, on a screen so wide. On small phones it is low: it stays in sight. */
export function measuresFor(screenWidth: number, isLow: boolean) {
  const slot = Math.round(Math.min(screenWidth, MAX_PHONE_WIDTH) / 2.5);
  return {
    isLow,
    /** From one colleague to the next. */
    slot,
    /** Of the portrait in front, which is larger than a slot. */
    width: slot + (isLow ? 50 : 30),
    height: isLow ? 94 : Math.round(1.3 * slot),
    picture: isLow ? 48 : Math.round(0.4 * (slot + 60)),
    /** So that the last one comes to the front too. */
    after: Math.min(screenWidth, MAX_WIDTH) - slot,
  };
}

export type Measures = ReturnType<typeof measuresFor>;

/**
 * A portrait in front has its full size. The others are small, and those that still come make room
 * for it. `place`: how far the row is scrolled when this one is in front.
 */
export function portraitMotion(offset: Animated.Value, place: number, measures: Measures) {
  const { slot, width } = measures;
  const follow = (before: number, inFront: number, after: number) =>
    offset.interpolate({
      inputRange: [place - slot, place, place + slot],
      outputRange: [before, inFront, after],
      extrapolate: 'clamp',
    });
  const small = (slot - GAP) / width;
  return {
    transform: [
      { translateX: follow(GUTTER + width + GAP - slot, GUTTER, GUTTER) },
      { scale: follow(small, 1, small) },
    ],
  };
}
