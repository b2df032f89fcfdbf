import { MAX_WIDTH } from '@/components/layout/measures';

type Size = { width: number; height: number };

/** Size of the pictures that companies draw for the carousel. */
const SHAPE = { width: 390, height: 500 };

/** Height left for the feed, so that small phones show its first row. */
const ROOM_FOR_FEED = 290;

/** Lowest height, for phones in landscape. */
const MIN_HEIGHT = 260;

/** Height of the carousel, which shows whole pictures if there is room. */
export function topHeight(window: Size): number {
  const whole = (Math.min(window.width, MAX_WIDTH) * SHAPE.height) / SHAPE.width;
  return Math.round(Math.min(whole, Math.max(window.height - ROOM_FOR_FEED, MIN_HEIGHT)));
}

/** Whether a video has nearly the shape of the slide: crop it then, to avoid thin black bars. */
export function fillsTop(video: Size, window: Size): boolean {
  const slide = Math.min(window.width, MAX_WIDTH) / topHeight(window);
  return Math.abs(video.width / video.height / slide - 1) < 0.05;
}
