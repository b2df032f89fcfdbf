import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { Icon } from '../Icon';

export type TickProps = {
  isChecked?: boolean;
  size: number;
  color?: string | undefined;
  backgroundColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** Draws the box of a checkbox. Its parent handles the press. */
export function Tick({ isChecked, size, color = colors.profil, ...props }: TickProps) {
  const { backgroundColor, style } = props;
  return (
    <View
      style={[
        styles.box,
        { backgroundColor, borderColor: color, height: size, width: size },
        style,
      ]}
    >
      {isChecked && <Icon name="check" size={size - 5} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', borderRadius: 5, borderWidth: 1.5, justifyContent: 'center' },
});
