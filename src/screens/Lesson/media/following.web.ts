import type { following as native } from './following';

export const following: typeof native =
  (offset) =>
  ({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
    // A page that was covered while it still moved has no measures, and would seem to be at its top.
    if (layoutMeasurement.height > 0) offset.setValue(contentOffset.y);
  };
