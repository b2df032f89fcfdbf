import type { Animated } from 'react-native';
import { SHEET_RADIUS } from './geometry';

/** The header's place, and what stays of it at the top. */
export interface Collapse {
  width: number;
  height: number;
  strip: number;
  /** How far the page is scrolled. */
  offset: Animated.Value;
}

/** So far the page scrolls until only the strip is left. */
export const distance = ({ height, strip }: Collapse) => height - strip - SHEET_RADIUS;

/** A value that goes from one number to the other meanwhile. */
export const interpolate = (collapse: Collapse, outputRange: [number, number]) =>
  collapse.offset.interpolate({
    inputRange: [0, Math.max(1, distance(collapse))],
    outputRange,
    extrapolate: 'clamp',
  });

/** Keeps what lies in the header in the middle of what is left of it. */
export const keepCentered = (collapse: Collapse) =>
  interpolate(collapse, [0, (collapse.height - collapse.strip) / 2 - SHEET_RADIUS]);
