import type { trackScroll as native } from './trackScroll';

export const trackScroll: typeof native = (offset, tell) => (event) => {
  const { contentOffset, layoutMeasurement } = event.nativeEvent;
  // A page that was covered while it still moved has no measures, and would seem to be at its top.
  if (layoutMeasurement.height === 0) return;
  offset.setValue(contentOffset.y);
  tell(event);
};
