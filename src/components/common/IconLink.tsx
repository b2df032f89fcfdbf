import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { Pressable } from './Pressable';
import { Text } from './Text';

type IconLinkProps = {
  label: string;
  iconName: IconName;
  iconSize?: number;
  color?: string;
  onPress?: (() => void) | undefined;
  /** Gives no visual feedback to a press, but still calls `onPress`. */
  disabled?: boolean;
  /** `false`: the label keeps its size and is cut. */
  adjustsFontSizeToFit?: boolean;
  /** Lets the label run over several lines. */
  noOneLine?: boolean;
  linkStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A link with an icon after its label. */
export function IconLink({ label, iconName, iconSize = 16, color, ...props }: IconLinkProps) {
  return (
    <Pressable
      role="link"
      label={label}
      waits
      onPress={props.onPress}
      activeOpacity={props.disabled ? 1 : 0.2}
      size={Math.max(iconSize, 20)}
      style={[styles.row, props.linkStyle]}
    >
      <Text
        oneLine={!props.noOneLine}
        fit={props.adjustsFontSizeToFit}
        style={[styles.label, { color }, props.textStyle]}
      >
        {label}
      </Text>
      <Icon name={iconName} size={iconSize} color={color} style={props.iconStyle} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  label: { flexShrink: 1, fontFamily: fonts.gilroy.bold },
});
