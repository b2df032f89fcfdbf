import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useTimeout } from '@/utils/useTimeout';

/** Minimum time between two calls of `paginate` while scrolling. */
const PAUSE_MS = 400;

/**
 * Loads the next page when the member scrolls near the end, and when new rows leave less than a
 * screen below: they may be too few to scroll.
 */
export function usePaging(
  paginate: (() => void) | undefined,
  rows: ArrayLike<unknown> | null | undefined,
) {
  const last = useRef({ askedAt: 0, seen: 0, screen: 0, height: 0 });
  const newest = rows?.[rows.length - 1];
  // Wait until the rows are drawn: before that, the height is their placeholder's. A page that
  // failed brings no new rows, so it isn't requested again here.
  useTimeout(PAUSE_MS, newest, () => {
    const { seen, screen, height } = last.current;
    if (screen > 0 && height - Math.max(seen, screen) < screen) paginate?.();
  });

  return {
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const { current } = last;
      current.seen = contentOffset.y + layoutMeasurement.height;
      const now = Date.now();
      // The device's clock may have been put back meanwhile.
      const hasJustAsked = Math.abs(now - current.askedAt) < PAUSE_MS;
      if (current.seen < contentSize.height * 0.75 || hasJustAsked) return;
      current.askedAt = now;
      paginate?.();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      last.current.screen = nativeEvent.layout.height;
    },
    onContentSizeChange(_width: number, height: number) {
      last.current.height = height;
    },
  };
}
