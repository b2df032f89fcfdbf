import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { type IconName, icons } from './icons';

type IconProps = {
  name: IconName;
  size?: number;
  color?: string;
  /** Filled with its colour instead of drawn in lines: a given star, a liked heart. */
  filled?: boolean;
  /** The thickness of its lines, where a small icon has 2. */
  stroke?: number;
  style?: StyleProp<ViewStyle>;
};

/** An icon is an ornament: what it means is told by the text or the label beside it. */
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
