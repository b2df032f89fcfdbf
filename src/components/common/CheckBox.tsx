import { StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable, TOUCH } from './Pressable';
import { Text } from './Text';

type CheckBoxProps = {
  /** What is agreed to or chosen, for screen readers. */
  label: string;
  /** Writes the label beside the box, where it can be pressed too. */
  showsLabel?: boolean;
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
  showsLabel = false,
  size,
  color = colors.profil,
  ...props
}: CheckBoxProps) {
  const { backgroundColor, ...rest } = props;
  const box = [styles.box, { backgroundColor, borderColor: color, height: size, width: size }];
  const sign = isChecked && <Icon name="check" size={size - 5} color={color} />;
  return (
    <Pressable
      {...rest}
      role="checkbox"
      aria-checked={isChecked}
      disabled={isWaiting}
      size={showsLabel ? TOUCH : size}
      style={showsLabel ? styles.row : box}
    >
      {showsLabel ? (
        <>
          <View style={box}>{sign}</View>
          <Text style={[styles.label, { color }]}>{rest.label}</Text>
        </>
      ) : (
        sign
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', borderRadius: 5, borderWidth: 1.5, justifyContent: 'center' },
  row: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    gap: 12,
    minHeight: TOUCH,
  },
  label: { flexShrink: 1, fontFamily: fonts.gilroy.bold },
});
