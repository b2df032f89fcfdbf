import { StyleSheet, View } from 'react-native';
import type { TapShield as Native } from './TapShield';

/** `webLook` lets everything that can be pressed rest on such a page. */
const UP: object = { dataSet: { shield: 'up' } };

/** Until something was pressed, nothing can have been meant for what stood there before. */
let hasTapped = false;

// `navigator.userActivation` would also count what was pressed before a reload.
window.addEventListener('click', () => (hasTapped = true), { capture: true, once: true });

export const TapShield: typeof Native = ({ isUp, children, style }) => (
  <View {...(isUp && hasTapped && UP)} style={style ?? styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
