/** Aspect ratio assumed until the first frame. */
export const LANDSCAPE = 16 / 9;

/** Radius of the sheet's round corners, which overlap the bottom of the header. */
export const SHEET_RADIUS = 22;

interface Box {
  width: number;
  height: number;
}

/** Height of the header for a video of this aspect ratio. */
export function headerHeight({ width, height }: Box, ratio: number): number {
  // A 4:5 video leaves room for the page's first lines; a narrower one fills the width.
  const isSlim = ratio < 0.75;
  const natural = isSlim ? (width * 16) / 9 : ratio < 0.85 ? 0.6 * height : height / 2;
  return Math.round(Math.min(0.7 * height, natural));
}

/** Height of the pictures that stays at the top after scrolling, behind the back button. */
export const PICTURE_STRIP = 56;

/** Height of the video that stays at the top after scrolling. */
export function stripHeight({ height }: Box, ratio: number): number {
  return Math.round(ratio < 0.85 ? Math.min(250, 0.3 * height) : Math.min(180, 0.22 * height));
}

/** Size of a video that fills the header, and its scale on the strip (`stripScale`). */
export function fullSize(header: Box & { strip: number }, ratio: number) {
  const isWider = ratio > header.width / header.height;
  const width = isWider ? header.height * ratio : header.width;
  const height = isWider ? header.height : header.width / ratio;
  return { width, height, stripScale: Math.min(header.width / width, header.strip / height) };
}
