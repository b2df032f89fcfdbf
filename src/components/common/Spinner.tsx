import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { legible } from './legible';
import { useButtonColors } from './useButtonColors';

type SpinnerProps = {
  /** The company's main colour, unless given. */
  color?: string | undefined;
  /** The colour that it turns on: there it can always be told. */
  on?: string;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};

export function Spinner({ color, on = colors.white, size = 'small', style }: SpinnerProps) {
  const { t } = useTexts();
  const { backgroundColor } = useButtonColors('primary');
  return (
    <ActivityIndicator
      aria-label={t('common_loading')}
      color={legible(color ?? backgroundColor, on, 3)}
      size={size}
      style={style}
    />
  );
}
