import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { Pressable, TOUCH_TARGET } from './Pressable';
import { Text } from './Text';

/** Without a label, an icon needs an `aria-label`. */
type Named = { label: string; 'aria-label'?: string } | { label?: undefined; 'aria-label': string };

type IconButtonProps = Named & {
  onPress?: (() => void) | undefined;
  icon: IconName;
  iconSize?: number;
  color?: string;
  backgroundColor?: string;
  borderRadius?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A button with a text and an icon at its end. It can look like a search field. */
export function IconButton({ label, icon, iconSize = 20, color, ...props }: IconButtonProps) {
  const { backgroundColor, borderRadius, paddingHorizontal = 20, paddingVertical = 20 } = props;
  return (
    <Pressable
      label={props['aria-label'] ?? label ?? ''}
      onPress={props.onPress}
      style={[
        styles.frame,
        { backgroundColor, borderRadius, paddingHorizontal, paddingVertical },
        props.buttonStyle,
      ]}
    >
      {label !== undefined && (
        <Text oneLine style={[styles.label, { color }, props.textStyle]}>
          {label}
        </Text>
      )}
      <Icon name={icon} size={iconSize} color={color} style={[styles.icon, props.iconStyle]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: TOUCH_TARGET,
    minWidth: TOUCH_TARGET,
  },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 14, marginRight: 10 },
  icon: { marginLeft: 'auto' },
});
