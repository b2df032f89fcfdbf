import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';
import type { ListHandle } from '@/components/common/List';
import { useReducedMotion } from '@/utils/useReducedMotion';

/** Distance from the end, in points, that still counts as the end. */
const NEAR = 20;

/**
 * Keeps the end of a list in sight while rows come and grow and the keyboard opens, unless the
 * member has scrolled up to read. `props` go to the list; `follow` leads back to the end.
 */
export function useStickToEnd<Row>() {
  const ref = useRef<ListHandle<Row>>(null);
  const isAtEnd = useRef(true);
  const top = useRef(0);
  // `scrollToEnd` uses outdated sizes.
  const height = useRef({ frame: 0, content: 0 });
  const isStill = useReducedMotion();

  function keep(change: Partial<typeof height.current> = {}) {
    Object.assign(height.current, change);
    const { content, frame } = height.current;
    const offset = Math.max(0, content - frame);
    // Jump over long distances, as when the page opens.
    const animated = !isStill && offset - top.current < frame;
    if (isAtEnd.current) ref.current?.scrollToOffset({ offset, animated });
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    const { content, frame } = height.current;
    // Only scrolling up counts: an animated scroll to the end starts far from it, too.
    if (content - frame - y < NEAR) isAtEnd.current = true;
    else if (y < top.current) isAtEnd.current = false;
    top.current = y;
  }

  return {
    props: {
      ref,
      onScroll,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => keep({ frame: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => keep({ content }),
      scrollEventThrottle: 50,
      // Dragging closes the keyboard; not in browsers, where automatic scrolling would too.
      keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
    } as const,
    follow() {
      isAtEnd.current = true;
      keep();
    },
  };
}
