import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { useGround } from './ground';
import { legible } from './legible';
import { useButtonColors } from './useButtonColors';

type SpinnerProps = {
  /** The company's main colour, unless given. */
  color?: string | undefined;
  /** The colour that it turns on, where that is not the ground: there it can always be told. */
  on?: string | undefined;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};

export function Spinner({ color, on, size = 'small', style }: SpinnerProps) {
  const { t } = useTexts();
  const ground = useGround();
  const { backgroundColor } = useButtonColors('primary');
  return (
    <ActivityIndicator
      aria-label={t('common_loading')}
      color={legible(color ?? backgroundColor, on ?? ground, 3)}
      size={size}
      style={style}
    />
  );
}
