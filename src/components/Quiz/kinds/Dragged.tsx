import { type ReactNode, useState } from 'react';
import { Animated, PanResponder, type StyleProp, type ViewStyle } from 'react-native';

/** Where the finger is, on the screen. */
export type Point = { x: number; y: number };

type DraggedProps = {
  children: ReactNode;
  onDrop: (point: Point) => void;
  style?: StyleProp<ViewStyle>;
};

/** Follows the finger, and returns to its place when released. */
export function Dragged({ children, onDrop, style }: DraggedProps) {
  const [offset] = useState(() => new Animated.ValueXY());
  const [opacity] = useState(() => new Animated.Value(1));

  function reset() {
    offset.setValue({ x: 0, y: 0 });
    opacity.setValue(1);
  }

  const { panHandlers } = PanResponder.create({
    // From the first movement on: until then it may be a press.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > 3,
    onPanResponderGrant: () => opacity.setValue(0.2),
    onPanResponderMove: (_, { dx, dy }) => offset.setValue({ x: dx, y: dy }),
    onPanResponderRelease(_, { moveX, moveY }) {
      reset();
      onDrop({ x: moveX, y: moveY });
    },
    onPanResponderTerminate: reset,
  });

  return (
    <Animated.View
      {...panHandlers}
      style={[style, { opacity, transform: offset.getTranslateTransform(), zIndex: 1 }]}
    >
      {children}
    </Animated.View>
  );
}
