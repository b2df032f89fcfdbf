import type { trackScroll as native } from './trackScroll';

export const trackScroll: typeof native = (offset, tell) => (event) => {
  const { contentOffset, layoutMeasurement } = event.nativeEvent;
  // A page that is hidden while still scrolling reports a position of 0: ignore it.
  if (layoutMeasurement.height === 0) return;
  offset.setValue(contentOffset.y);
  tell(event);
};
