import { MAX_WIDTH } from '@/components/layout/measures';

type Size = { width: number; height: number };

/** Width and height for which the companies draw the pictures of the carousel. */
const SHAPE = { width: 390, height: 500 };

/** Kept for the feed: on a small phone its first row is seen too. */
const REST = 290;

/** On a phone held sideways. */
const LEAST = 260;

/** The carousel shows its pictures whole where there is room. */
export function topHeight(window: Size): number {
  const whole = (Math.min(window.width, MAX_WIDTH) * SHAPE.height) / SHAPE.width;
  return Math.round(Math.min(whole, Math.max(window.height - REST, LEAST)));
}

/** A video of nearly the slide's shape fills it: a sliver of black would look like a fault. */
export function fillsTop(video: Size, window: Size): boolean {
  const slide = Math.min(window.width, MAX_WIDTH) / topHeight(window);
  return Math.abs(video.width / video.height / slide - 1) < 0.05;
}
