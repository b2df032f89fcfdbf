import { WIDEST } from '@/components/layout/measures';

/** Width and height for which the companies draw the pictures of the carousel. */
const SHAPE = { width: 390, height: 500 };

/** The carousel shows its pictures whole, and leaves room for the feed under it to be seen. */
export function topHeight(window: { width: number; height: number }): number {
  const whole = (Math.min(window.width, WIDEST) * SHAPE.height) / SHAPE.width;
  return Math.round(Math.min(whole, window.height * 0.7));
}
