import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { useButtonColors } from './useButtonColors';

type SpinnerProps = { color?: string; size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export function Spinner({ color, size = 'small', style }: SpinnerProps) {
  const { t } = useTexts();
  const { backgroundColor } = useButtonColors('primary');
  return (
    <ActivityIndicator
      aria-label={t('common_loading')}
      color={color ?? backgroundColor}
      size={size}
      style={style}
    />
  );
}
