/** Width and height for which the companies draw the pictures of the carousel. */
const SHAPE = { width: 390, height: 500 };

/** The carousel shows its pictures whole, and leaves room for the feed under it to be seen. */
export function topHeight(window: { width: number; height: number }): number {
  return Math.round(Math.min((window.width * SHAPE.height) / SHAPE.width, window.height * 0.7));
}
