/**
 * The app stands upright; a video in full screen may also lie. Android sees to that by itself, and
 * browsers leave it to the phone.
 */
export const orientation = {
  free: () => {},
  hold: () => {},
};
