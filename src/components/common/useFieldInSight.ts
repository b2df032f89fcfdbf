import { type ComponentRef, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import { focusedField } from './focusedField';

/** Left free above and below the field. */
const MARGIN = 24;

/**
 * Keeps the field in sight that the member writes into: when it is chosen, and when the keyboard
 * takes some of the room. `room` goes to a view as large as what scrolls, `onScroll` to that itself.
 */
export function useFieldInSight(scrollTo: (y: number) => void) {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const top = useRef(0);
  const isFieldInside = useRef(false);

  function reveal() {
    const field = isFieldInside.current && focusedField();
    if (!field) return;
    ref.current?.measureInWindow((_left, start, _width, height) => {
      field.measureInWindow((_x, y, _breadth, tall) => {
        const above = y - MARGIN - start;
        const below = y + tall + MARGIN - start - height;
        // Of a field that is taller than the room, the beginning.
        const way = above < 0 ? above : Math.min(above, Math.max(0, below));
        if (way !== 0) scrollTo(Math.max(0, top.current + way));
      });
    });
  }

  return {
    room: {
      ref,
      onLayout: reveal,
      onFocus() {
        isFieldInside.current = true;
        reveal();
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
