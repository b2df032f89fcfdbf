import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useKeepFieldVisible } from './useKeepFieldVisible';

type KeyboardScrollProps = {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Identifies the content: a change scrolls back to the top. */
  page?: string | undefined;
};

/** Scrolls content that does not fit, and keeps the focused field visible. */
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
        // Browsers scroll to the field themselves: that must not close the keyboard.
        keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
        contentContainerStyle={[{ flexGrow: 1 }, contentStyle]}
      >
        {children}
      </ScrollView>
    </View>
  );
}
