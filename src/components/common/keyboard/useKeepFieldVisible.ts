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

/** Space to keep visible above a field for its label, and below it for its error. */
const ABOVE = 34;
const BELOW = 50;

/** Room for search results between field and keyboard. */
const FOUND = 300;

/**
 * Keeps the focused field visible, even when the keyboard opens.
 * - `covered`: height at the bottom that something else covers, such as a docked button
 * - `isOverList`: search results appear under the field
 * - `reveal`: scrolls to any other part
 * - `room`: props for a view as large as the scroll view; `onScroll` is for the scroll view itself
 */
export function useKeepFieldVisible(
  scrollTo: (y: number) => void,
  covered = 0,
  isOverList = false,
) {
  const under = useKeyboardHeight() > 0 && isOverList ? FOUND : BELOW;
  const ref = useRef<ComponentRef<typeof View>>(null);
  const top = useRef(0);
  const lastHeight = useRef(Number.POSITIVE_INFINITY);
  const isFieldInside = useRef(false);

  function reveal(part: Part | null | undefined | false, around?: number, free = around ?? BELOW) {
    if (!part) return;
    ref.current?.measureInWindow((_left, start, _width, height) => {
      part.measureInWindow((_x, y, _breadth, partHeight) => {
        const above = y - (around ?? ABOVE) - start;
        const below = y + partHeight + free + covered - start - height;
        // If a part is taller than the room, show its top.
        const distance = above < 0 ? above : Math.min(above, Math.max(0, below));
        if (distance !== 0) scrollTo(Math.max(0, top.current + distance));
      });
    });
  }
  const revealField = () => reveal(isFieldInside.current && focusedField(), undefined, under);

  // Search results may appear long after the keyboard.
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
        if (height < lastHeight.current) revealField();
        lastHeight.current = height;
      },
      // In browsers, a key press stops the scrolling: start it again. PageUp and PageDown scroll on
      // purpose, and autofill sends no `key`.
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
