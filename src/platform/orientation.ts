/**
 * The app stays in portrait (`hold`), but a video in full screen may be landscape (`free`). Only
 * iOS needs the calls: Android does it automatically, and in browsers the phone decides.
 */
export const orientation = {
  free: () => {},
  hold: () => {},
};
