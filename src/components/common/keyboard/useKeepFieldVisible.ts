import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  View,
} from 'react-native';
import type { Part } from '../reveal';
import { focusedField } from './focusedField';
import { useKeyboardHeight } from './useKeyboardHeight';

/** Left free above the field for its label, and below it, where it may say what is wrong. */
const ABOVE = 34;
const BELOW = 50;

/** Room for search results between field and keyboard. */
const FOUND = 300;

/**
 * Keeps the field in sight that the member writes into: when it is chosen, and when the keyboard
 * takes some of the room; `reveal` does the same for any other part. `room` goes to a view as large as
 * what scrolls, `onScroll` to that itself. `covered`: so much of its foot lies under something.
 */
export function useKeepFieldVisible(
  scrollTo: (y: number) => void,
  covered = 0,
  isOverList = false,
) {
  const under = useKeyboardHeight() > 0 && isOverList ? FOUND : BELOW;
  const ref = useRef<ComponentRef<typeof View>>(null);
  const top = useRef(0);
  const tall = useRef(Number.POSITIVE_INFINITY);
  const isFieldInside = useRef(false);

  function reveal(part: Part | null | undefined | false, around?: number, free = around ?? BELOW) {
    if (!part) return;
    ref.current?.measureInWindow((_left, start, _width, height) => {
      part.measureInWindow((_x, y, _breadth, tall) => {
        const above = y - (around ?? ABOVE) - start;
        const below = y + tall + free + covered - start - height;
        // Of a part that is taller than the room, the beginning.
        const way = above < 0 ? above : Math.min(above, Math.max(0, below));
        if (way !== 0) scrollTo(Math.max(0, top.current + way));
      });
    });
  }
  const revealField = () => reveal(isFieldInside.current && focusedField(), undefined, under);

  // What was searched for may come long after the keyboard.
  const makeRoom = useEffectEvent(revealField);
  useEffect(() => {
    if (under === FOUND) makeRoom();
  }, [under]);

  return {
    reveal,
    room: {
      ref,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        const { height } = nativeEvent.layout;
        // Don't scroll back when the keyboard closes.
        if (height < tall.current) revealField();
        tall.current = height;
      },
      // A key ends the movement in browsers. PageUp and PageDown scroll on purpose; what fills in a
      // password names no key.
      onKeyUp({ nativeEvent }: { nativeEvent: { key?: string } }) {
        if (!nativeEvent.key?.startsWith('Page')) revealField();
      },
      onFocus() {
        isFieldInside.current = true;
        revealField();
      },
      onBlur() {
        isFieldInside.current = false;
      },
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      top.current = nativeEvent.contentOffset.y;
    },
  };
}
