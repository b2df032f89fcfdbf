import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/theme/theme';
import type { IconName } from './icons';
import { legible } from './legible';
import { Pressable, TOUCH_TARGET } from './Pressable';
import { ButtonContent } from './press/ButtonContent';
import { useButtonBorder } from './useButtonBorder';
import { useButtonColors } from './useButtonColors';

type ButtonProps = {
  label: string;
  onPress?: (() => void) | undefined;
  /** `secondary`: a button beside the main one. */
  kind?: 'primary' | 'secondary';
  backgroundColor?: string | null | undefined;
  color?: string | null | undefined;
  disabled?: boolean;
  /** Shows a spinner and ignores presses. */
  loading?: boolean;
  icon?: IconName;
  width?: number;
  padding?: number;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The standard button, by default in the company's colours. */
export function Button({ label, kind = 'primary', icon, padding = 20, ...props }: ButtonProps) {
  const own = useButtonColors(kind);
  const backgroundColor = props.backgroundColor || own.backgroundColor;
  const color = legible(props.color || own.color, backgroundColor);
  const edge = useButtonBorder(backgroundColor, color);
  const { disabled = false, loading = false } = props;
  return (
    <Pressable
      label={label}
      // Not disabled while loading, to keep the keyboard focus.
      onPress={loading ? undefined : props.onPress}
      disabled={disabled}
      aria-busy={loading}
      activeOpacity={loading ? 1 : 0.85}
      pressedStyle={!loading && styles.pressed}
      style={[
        styles.button,
        { backgroundColor, padding, width: props.width },
        disabled ? styles.disabled : styles.raised,
        // Buttons with their own colours are on cards, where they need no border.
        !props.backgroundColor && edge,
        props.style,
      ]}
    >
      <ButtonContent
        label={label}
        icon={icon}
        color={color}
        on={backgroundColor}
        isWorking={loading}
        style={props.textStyle}
      />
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
    minHeight: TOUCH_TARGET,
  },
  raised: { boxShadow: theme.shadow },
  disabled: { opacity: 0.6 },
  pressed: { transform: [{ scale: 0.97 }] },
});
