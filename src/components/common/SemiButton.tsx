import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { legible } from './legible';
import { Pressable } from './Pressable';
import { ButtonContent } from './press/ButtonContent';
import { shades } from './shades';
import { useButtonBorder } from './useButtonBorder';
import { useButtonColors } from './useButtonColors';

type SemiButtonProps = {
  label: string;
  onPress?: (() => void) | undefined;
  backgroundColor?: string | null | undefined;
  color?: string | null | undefined;
  disabled?: boolean | undefined;
  /** Shows a spinner and ignores presses. */
  loading?: boolean | undefined;
  /** Distance from the parent's bottom. */
  bottompadding?: number;
  style?: StyleProp<ViewStyle>;
};

/** The bar with a screen's main action, docked at the bottom of its parent. */
export function SemiButton({
  label,
  onPress,
  disabled,
  loading = false,
  bottompadding = 0,
  ...look
}: SemiButtonProps) {
  const own = useButtonColors('primary');
  const backgroundColor = look.backgroundColor || own.backgroundColor;
  const color = legible(look.color || own.color, backgroundColor);
  const edge = useButtonBorder(backgroundColor, color);
  return (
    <Pressable
      label={label}
      onPress={loading ? undefined : onPress}
      disabled={disabled}
      aria-busy={loading}
      activeOpacity={loading ? 1 : 0.85}
      style={[styles.bar, { backgroundColor, bottom: bottompadding }, edge, look.style]}
    >
      <ButtonContent label={label} color={color} on={backgroundColor} isWorking={loading} />
      {disabled && <View style={styles.veil} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    // Sets a white bar apart from a white sheet.
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.1)',
    justifyContent: 'center',
    left: 0,
    minHeight: 60,
    overflow: 'hidden',
    padding: 20,
    position: 'absolute',
    right: 0,
  },
  // Pale like other disabled buttons, but rows that scroll under it stay hidden.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: shades.milk },
});
