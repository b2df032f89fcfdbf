import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme/theme';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { Pressable } from './Pressable';

type FeatherButtonProps = {
  /** What pressing does, for screen readers. */
  label: string;
  iconName: IconName;
  onPress?: (() => void) | undefined;
  size: number;
  iconSize?: number;
  color?: string;
  backgroundColor?: string | undefined;
  disabled?: boolean;
  /** Shows a spinner until the promise of `onPress` settles. */
  waits?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A round button that shows an icon only. */
export function FeatherButton({ iconName, size, backgroundColor, ...props }: FeatherButtonProps) {
  const { iconSize = size / 2, color, style, ...pressable } = props;
  const disc = { backgroundColor, borderRadius: size, height: size, width: size };
  return (
    <Pressable
      {...pressable}
      size={size}
      style={[styles.disc, disc, backgroundColor !== undefined && styles.raised, style]}
    >
      <Icon name={iconName} size={iconSize} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', zIndex: 100 },
  raised: { boxShadow: theme.shadow },
});
