/** The carousel leaves room for the feed under it to show that there is more, on small phones too. */
export function topHeight(window: number): number {
  return Math.round(Math.min(500, Math.max(320, window * 0.62)));
}
