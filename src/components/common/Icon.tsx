import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { type IconName, icons } from './icons';

type IconProps = {
  name: IconName;
  size?: number;
  color?: string;
  /** Filled instead of outlined, such as a given star or a liked heart. */
  filled?: boolean;
  /** Line width, by default 2. */
  stroke?: number;
  style?: StyleProp<ViewStyle>;
};

/** Decorative: the text or label beside it says what it means. */
export function Icon({ name, size = 24, color = colors.profil, filled, stroke, style }: IconProps) {
  const Drawing = icons[name];
  return (
    <Drawing
      size={size}
      color={color}
      fill={filled ? color : 'none'}
      strokeWidth={stroke}
      style={[{ flexShrink: 0 }, style]}
    />
  );
}
