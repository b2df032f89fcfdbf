import { StyleSheet } from 'react-native';
import { colors } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';

type CheckBoxProps = {
  /** What is agreed to or chosen, for screen readers. */
  label: string;
  isChecked?: boolean;
  /** Takes no press meanwhile. */
  isWaiting?: boolean;
  onPress?: (() => void) | undefined;
  size: number;
  backgroundColor?: string;
  color?: string;
};

export function CheckBox({
  isChecked = false,
  isWaiting,
  size,
  color = colors.profil,
  ...props
}: CheckBoxProps) {
  const { backgroundColor, ...rest } = props;
  return (
    <Pressable
      {...rest}
      role="checkbox"
      aria-checked={isChecked}
      disabled={isWaiting}
      size={size}
      style={[styles.box, { backgroundColor, borderColor: color, height: size, width: size }]}
    >
      {isChecked && <Icon name="check" size={size - 5} color={color} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', borderRadius: 5, borderWidth: 1.5, justifyContent: 'center' },
});
