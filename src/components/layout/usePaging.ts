import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useTimeout } from '@/utils/useTimeout';

/** While a page is on its way, the screen is not asked for it with every pixel. */
const PAUSE_MS = 400;

/**
 * Asks for the next page when a scroll comes near the end, and when rows have come that leave less
 * than a screen below: they may be too few to be scrolled.
 */
export function usePaging(
  paginate: (() => void) | undefined,
  rows: ArrayLike<unknown> | null | undefined,
) {
  const last = useRef({ askedAt: 0, seen: 0, screen: 0, height: 0 });
  const newest = rows?.[rows.length - 1];
  // Not before they are drawn: the height is still that of what stood in their place. And not again
  // for a page that has failed.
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
      const isSoon = Math.abs(now - current.askedAt) < PAUSE_MS;
      if (current.seen < contentSize.height * 0.75 || isSoon) return;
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
