import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeepFieldVisible } from './useKeepFieldVisible';

type KeyboardScrollProps = {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Names what it shows: something else is read from its beginning. */
  page?: string | undefined;
};

/** Scrolls what does not fit, at least as tall as its frame, with the member's field in sight. */
export function KeyboardScroll({ children, contentStyle, page }: KeyboardScrollProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const { room, onScroll } = useKeepFieldVisible((y) => scroll.current?.scrollTo({ y }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself is what matters
  useEffect(() => {
    scroll.current?.scrollTo({ y: 0, animated: false });
  }, [page]);

  return (
    <View {...room} style={{ flex: 1 }}>
      <ScrollView
        ref={scroll}
        onScroll={onScroll}
        scrollEventThrottle={100}
        keyboardShouldPersistTaps="handled"
        // A browser scrolls to the field by itself: that must not take the keyboard away.
        keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
        contentContainerStyle={[{ flexGrow: 1 }, contentStyle]}
      >
        {children}
      </ScrollView>
    </View>
  );
}
