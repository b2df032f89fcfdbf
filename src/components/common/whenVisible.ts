import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * Reads the size of something for as long as it is to be seen. Behind another page browsers measure
 * nothing: who took that for its size would lose the place to which the member comes back.
 *
 *     <View onLayout={whenVisible(({ height }) => setHeight(height))}>
 */
export const whenVisible =
  (read: (size: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) read(layout);
  };
