import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface TapShieldProps {
  isUp: boolean;
  children: ReactNode;
  /** Default: fills its parent. */
  style?: StyleProp<ViewStyle>;
}

/** The first tap can't be the second half of a double tap. */
let hasTapped = false;

/** Ignores taps on its children while it is up. Swipes still scroll. */
export function TapShield({ isUp, children, style }: TapShieldProps): ReactNode {
  function takes() {
    const isSecond = hasTapped;
    hasTapped = true;
    return isUp && isSecond;
  }
  return (
    <View onStartShouldSetResponderCapture={takes} style={style ?? styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
