import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { useBackground } from './background';
import { legible } from './legible';
import { useButtonColors } from './useButtonColors';

type SpinnerProps = {
  /** The company's main colour, unless given. */
  color?: string | undefined;
  /** Background colour, if it isn't the page's. The spinner always stands out from it. */
  on?: string | undefined;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};

export function Spinner({ color, on, size = 'small', style }: SpinnerProps) {
  const { t } = useTexts();
  const background = useBackground();
  const { backgroundColor } = useButtonColors('primary');
  return (
    <ActivityIndicator
      aria-label={t('common_loading')}
      color={legible(color ?? backgroundColor, on ?? background, 3)}
      size={size}
      style={style}
    />
  );
}
