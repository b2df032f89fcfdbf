import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * Reports a view's size, but not while its page is hidden: browsers then say 0.
 *
 *     <View onLayout={whenVisible(({ height }) => setHeight(height))}>
 */
export const whenVisible =
  (read: (size: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) read(layout);
  };
