import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useButtonColors } from './useButtonColors';
import { useSpoken } from './useSpoken';

type SpinnerProps = { color?: string; size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export function Spinner({ color, size = 'small', style }: SpinnerProps) {
  const spoken = useSpoken();
  const { backgroundColor } = useButtonColors('primary');
  return (
    <ActivityIndicator
      aria-label={spoken.loading}
      color={color ?? backgroundColor}
      size={size}
      style={style}
    />
  );
}
