import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { fonts, theme } from '@/theme/theme';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { legible } from './legible';
import { Pressable, TOUCH } from './Pressable';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { useButtonColors } from './useButtonColors';

type ButtonProps = {
  label: string;
  onPress?: (() => void) | undefined;
  /** What stands beside the main action is `secondary`. */
  kind?: 'primary' | 'secondary';
  backgroundColor?: string | null | undefined;
  color?: string | null | undefined;
  disabled?: boolean;
  /** Takes no press and shows that it works. */
  loading?: boolean;
  icon?: IconName;
  width?: number;
  padding?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The call to action. It wears the company's button colours unless it is given others. */
export function Button({ label, kind = 'primary', icon, padding = 20, ...props }: ButtonProps) {
  const own = useButtonColors(kind);
  const backgroundColor = props.backgroundColor || own.backgroundColor;
  const color = legible(props.color || own.color, backgroundColor);
  const { disabled = false, loading = false } = props;
  return (
    <Pressable
      label={label}
      onPress={props.onPress}
      disabled={disabled || loading}
      aria-busy={loading}
      activeOpacity={0.85}
      pressedStyle={styles.pressed}
      style={[
        styles.button,
        { backgroundColor, padding, width: props.width },
        disabled ? styles.disabled : styles.raised,
        props.style,
      ]}
    >
      {loading ? <Spinner color={color} /> : icon && <Icon name={icon} size={20} color={color} />}
      <Text style={[styles.label, { color }, icon && styles.afterIcon, props.textStyle]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: 15,
    flexDirection: 'row',
    gap: 10,
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: TOUCH,
  },
  raised: { boxShadow: theme.shadow },
  disabled: { opacity: 0.6 },
  pressed: { transform: [{ scale: 0.97 }] },
  label: {
    flexShrink: 1,
    fontFamily: fonts.montserrat,
    fontSize: 12,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  afterIcon: { textAlign: 'left' },
});
