/** Aspect ratio assumed until the first frame. */
export const LANDSCAPE = 16 / 9;

/** The white edge with round corners, over the foot of the header. */
export const SHEET_RADIUS = 22;

interface Box {
  width: number;
  height: number;
}

/** How high the header stands over the page, for a video of this shape. */
export function headerHeight({ width, height }: Box, ratio: number): number {
  // Four to five still fits beside the page's first lines; what is narrower shows from edge to edge.
  const isSlim = ratio < 0.75;
  const natural = isSlim ? (width * 16) / 9 : ratio < 0.85 ? 0.6 * height : height / 2;
  return Math.round(Math.min(0.7 * height, natural));
}

/** What stays of pictures, behind the way back. */
export const PICTURE_STRIP = 56;

/** What stays of a video at the top while the member reads on. */
export function stripHeight({ height }: Box, ratio: number): number {
  return Math.round(ratio < 0.85 ? Math.min(250, 0.3 * height) : Math.min(180, 0.22 * height));
}

/** The size at which a video covers its place without being cut, and how far it shrinks on the strip. */
export function fullSize(place: Box & { strip: number }, ratio: number) {
  const isWider = ratio > place.width / place.height;
  const width = isWider ? place.height * ratio : place.width;
  const height = isWider ? place.height : place.width / ratio;
  return { width, height, least: Math.min(place.width / width, place.strip / height) };
}
