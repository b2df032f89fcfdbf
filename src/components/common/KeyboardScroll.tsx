import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { focusedField } from './focusedField';

type KeyboardScrollProps = {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Names what it shows: something else is read from its beginning. */
  page?: string | undefined;
};

/** Left free above and below the field. */
const MARGIN = 24;

/**
 * Scrolls what does not fit, at least as tall as its frame, and keeps the field in sight that the
 * member writes into: when it is chosen, and when the keyboard takes some of the room.
 */
export function KeyboardScroll({ children, contentStyle, page }: KeyboardScrollProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const content = useRef<ComponentRef<typeof View>>(null);
  const seen = useRef({ top: 0, height: 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself is what matters
  useEffect(() => {
    scroll.current?.scrollTo({ y: 0, animated: false });
  }, [page]);

  function reveal() {
    if (!content.current) return;
    focusedField()?.measureLayout(content.current, (_left, y, _width, height) => {
      const { top, height: room } = seen.current;
      const above = y - MARGIN;
      const below = y + height + MARGIN - room;
      if (above < top) scroll.current?.scrollTo({ y: Math.max(0, above) });
      else if (below > top) scroll.current?.scrollTo({ y: below });
    });
  }

  return (
    <ScrollView
      ref={scroll}
      onLayout={({ nativeEvent }) => {
        seen.current.height = nativeEvent.layout.height;
        reveal();
      }}
      onScroll={({ nativeEvent }) => {
        seen.current.top = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="handled"
      // A browser scrolls to the field by itself: that must not take the keyboard away.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <View ref={content} onFocus={reveal} style={[{ flexGrow: 1 }, contentStyle]}>
        {children}
      </View>
    </ScrollView>
  );
}
