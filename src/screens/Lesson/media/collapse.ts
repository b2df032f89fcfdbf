import type { Animated } from 'react-native';
import { SHEET_RADIUS } from './geometry';

/** Size of the header, and height of the strip that stays at the top. */
export interface CollapsingHeader {
  width: number;
  height: number;
  strip: number;
  /** How far the page is scrolled. */
  offset: Animated.Value;
}

/** Scroll distance until only the strip is left. */
export const collapseDistance = ({ height, strip }: CollapsingHeader) =>
  height - strip - SHEET_RADIUS;

/** Interpolates between two numbers while the header collapses. */
export const interpolate = (header: CollapsingHeader, outputRange: [number, number]) =>
  header.offset.interpolate({
    inputRange: [0, Math.max(1, collapseDistance(header))],
    outputRange,
    extrapolate: 'clamp',
  });

/** Keeps the header's content centred in its visible part. */
export const keepCentered = (header: CollapsingHeader) =>
  interpolate(header, [0, (header.height - header.strip) / 2 - SHEET_RADIUS]);
