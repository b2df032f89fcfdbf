import { StyleSheet, View } from 'react-native';
import type { TapShield as Native } from './TapShield';

/** An attribute by which `webLook` makes all controls inside ignore taps. */
const UP: object = { dataSet: { shield: 'up' } };

/** The first tap can't be the second half of a double tap. */
let hasTapped = false;

// `navigator.userActivation` would also count taps before a reload.
window.addEventListener('click', () => (hasTapped = true), { capture: true, once: true });

export const TapShield: typeof Native = ({ isUp, children, style }) => (
  <View {...(isUp && hasTapped && UP)} style={style ?? styles.page}>
    {children}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
