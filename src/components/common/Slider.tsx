import NativeSlider from '@react-native-community/slider';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { TOUCH_TARGET } from './Pressable';
import { SendingContext } from './sendingContext';
import { shades } from './shades';

export type SliderProps = {
  /** What is set, for screen readers. */
  label: string;
  value: number;
  /** Lowest and highest value, in whole steps. */
  from: number;
  to: number;
  /** Called at each step while the finger moves. */
  onChange: (value: number) => void;
  /** Colour of the thumb, and of the track up to it. */
  color: string;
};

/** Sets a whole number. */
export function Slider({ label, value, from, to, onChange, color }: SliderProps) {
  return (
    <NativeSlider
      // The native slider ignores `aria-label`.
      accessibilityLabel={label}
      disabled={useContext(SendingContext)}
      value={value}
      minimumValue={from}
      maximumValue={to}
      step={1}
      onValueChange={onChange}
      minimumTrackTintColor={color}
      maximumTrackTintColor={shades.tint}
      thumbTintColor={color}
      style={styles.slider}
    />
  );
}

const styles = StyleSheet.create({ slider: { height: TOUCH_TARGET, width: '100%' } });
