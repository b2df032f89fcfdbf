import { StyleSheet, View } from 'react-native';
import type { Rising as Native } from './Rising';

/** The browser moves it by itself, however busy the page is; the types know only phones. */
const move = (from: string, to: string, animationTimingFunction: string): object => ({
  animationDuration: '250ms',
  animationFillMode: 'forwards',
  animationKeyframes: { from: { transform: from }, to: { transform: to } },
  animationTimingFunction,
});

const [LOW, HIGH] = ['translateY(100%)', 'none'];

const styles = StyleSheet.create({
  rise: move(LOW, HIGH, 'cubic-bezier(0.2, 0.8, 0.2, 1)'),
  sink: move(HIGH, LOW, 'ease-in'),
});

export const Rising: typeof Native = ({ isVisible, style, ...props }) => (
  <View {...props} style={[style, isVisible ? styles.rise : styles.sink]} />
);
