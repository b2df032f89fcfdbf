import { useState } from 'react';
import { type Animated, useWindowDimensions } from 'react-native';
import { MAX_WIDTH } from '@/components/layout/measures';
import { useAnimatedSize } from '@/utils/useAnimatedSize';
import { headerHeight, LANDSCAPE, PICTURE_STRIP, stripHeight } from './geometry';
import { useIsScrolledPast } from './useIsScrolledPast';

const GROWING_MS = 350;

/**
 * Aspect ratios of the videos seen since the start, by lesson id, which is known before the URL.
 */
const seen = new Map<number | string | undefined, number>();

/** Layout of the header, which depends on the video's aspect ratio and on scrolling. */
export function useHeaderLayout(
  offset: Animated.Value,
  { video, idlesson }: { video: string | undefined; idlesson?: number | undefined },
) {
  const subject = idlesson ?? video;
  const window = useWindowDimensions();
  const isCollapsed = useIsScrolledPast(offset, 40);
  const [measuredRatio, setMeasuredRatio] = useState<number>();
  const ratio = measuredRatio ?? seen.get(subject) ?? LANDSCAPE;
  // The size is known late: keep the height until the member scrolls back up.
  const [shape, setShape] = useState(ratio);
  const [wasCollapsed, setWasCollapsed] = useState(isCollapsed);
  if (wasCollapsed !== isCollapsed) {
    setWasCollapsed(isCollapsed);
    if (!isCollapsed) setShape(ratio);
  }

  const width = Math.min(window.width, MAX_WIDTH);
  const height = headerHeight(window, shape);
  const strip = video ? stripHeight(window, shape) : PICTURE_STRIP;
  return {
    header: { height, offset, strip, width },
    gentleHeight: useAnimatedSize(height, GROWING_MS),
    isCollapsed,
    /** Aspect ratio of the video. */
    ratio,
    setRatio(measured: number) {
      seen.set(subject, measured);
      setMeasuredRatio(measured);
    },
  };
}
