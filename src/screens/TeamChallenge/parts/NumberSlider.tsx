/*
 * Shows a slider with its current value as a large number on the left. The caller holds the value,
 * and number and slider both read it from the same props, so they can't disagree.
 */
import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Slider, type SliderProps } from '@/components/common/Slider';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

/** A slider for days or questions, beside its value. */
export function NumberSlider(props: Omit<SliderProps, 'color'>) {
  const brand = useBrand();
  const color = brand(
    (s) => s.home.challenge_team.teamchallenge_step_barrenumber,
    colors.challenge,
  );
  // The colour follows the spread props, so the one worked out here is used. The minimum width of
  // the number keeps the slider from shifting when the value goes from 9 to 10.
  return (
    <View style={styles.row}>
      <Text style={styles.number}>{String(props.value)}</Text>
      <View style={styles.slider}>
        <Slider {...props} color={legible(color, colors.white)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  number: { fontFamily: fonts.gilroy.black, fontSize: 32, minWidth: 44, textAlign: 'center' },
  slider: { flex: 1 },
});
