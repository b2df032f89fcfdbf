import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface TapShieldProps {
  isUp: boolean;
  children: ReactNode;
}

/** Before the first tap no other can have been meant for what stood there before. */
let hasTapped = false;

/** While it is up, taps on the page do nothing. Whoever swipes moves the page all the same. */
export function TapShield({ isUp, children }: TapShieldProps): ReactNode {
  function takes() {
    const isSecond = hasTapped;
    hasTapped = true;
    return isUp && isSecond;
  }
  return (
    <View onStartShouldSetResponderCapture={takes} style={styles.page}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
