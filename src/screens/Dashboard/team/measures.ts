import type { Animated } from 'react-native';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';

/** On larger screens more colleagues are seen, not larger ones. */
const MAX_PHONE_WIDTH = 420;
const GAP = 12;

/** Sizes of the team row. It always stays visible, so it is low on small phones. */
export function measuresFor(screenWidth: number, isLow: boolean) {
  const slot = Math.round(Math.min(screenWidth, MAX_PHONE_WIDTH) / 2.5);
  return {
    isLow,
    /** Distance from one colleague to the next. */
    slot,
    /** Width of the portrait in front, which is larger than a slot. */
    width: slot + (isLow ? 50 : 30),
    height: isLow ? 94 : Math.round(1.3 * slot),
    picture: isLow ? 48 : Math.round(0.4 * (slot + 60)),
    /** Space after the last colleague, who can then reach the front too. */
    after: Math.min(screenWidth, MAX_WIDTH) - slot,
  };
}

export type Measures = ReturnType<typeof measuresFor>;

/**
 * Shows the portrait in front at full size. The others are smaller, and later ones make room for
 * it.
 * `frontOffset`: the scroll offset at which this portrait is in front.
 */
export function portraitMotion(offset: Animated.Value, frontOffset: number, measures: Measures) {
  const { slot, width } = measures;
  const follow = (before: number, inFront: number, after: number) =>
    offset.interpolate({
      inputRange: [frontOffset - slot, frontOffset, frontOffset + slot],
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
