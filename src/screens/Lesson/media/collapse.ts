import type { Animated } from 'react-native';
import { SHEET_RADIUS } from './geometry';

/** Size of the header, and height of the strip that stays at the top. */
export interface Collapse {
  width: number;
  height: number;
  strip: number;
  /** How far the page is scrolled. */
  offset: Animated.Value;
}

/** Scroll distance until only the strip is left. */
export const distance = ({ height, strip }: Collapse) => height - strip - SHEET_RADIUS;

/** Interpolates between two numbers while the header collapses. */
export const interpolate = (collapse: Collapse, outputRange: [number, number]) =>
  collapse.offset.interpolate({
    inputRange: [0, Math.max(1, distance(collapse))],
    outputRange,
    extrapolate: 'clamp',
  });

/** Keeps the header's content centred in its visible part. */
export const keepCentered = (collapse: Collapse) =>
  interpolate(collapse, [0, (collapse.height - collapse.strip) / 2 - SHEET_RADIUS]);
