import { WIDEST } from '@/components/layout/measures';

/** Width and height for which the companies draw the pictures of the carousel. */
const SHAPE = { width: 390, height: 500 };

/** A video of nearly that shape fills its slide as they do: a sliver of black would look like a fault. */
export function isLikePictures({ width, height }: { width: number; height: number }): boolean {
  return Math.abs((width * SHAPE.height) / (height * SHAPE.width) - 1) < 0.05;
}

/** Kept for the feed: on a small phone its first row is seen too. */
const REST = 290;

/** On a phone held sideways. */
const LEAST = 260;

/** The carousel shows its pictures whole where there is room. */
export function topHeight(window: { width: number; height: number }): number {
  const whole = (Math.min(window.width, WIDEST) * SHAPE.height) / SHAPE.width;
  return Math.round(Math.min(whole, Math.max(window.height - REST, LEAST)));
}
