import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';

type GoBackButtonProps = {
  onClick?: (() => void) | undefined;
  color?: string;
  size?: number;
  top?: number;
  left?: number;
  /** Part of the layout, instead of floating over the screen. */
  nonAbsolute?: boolean;
};

export function GoBackButton(props: GoBackButtonProps) {
  const { onClick, color = colors.white, size, top = 0, left = 0, nonAbsolute } = props;
  const { t } = useTexts();
  const chevron = size ? size / 1.5 : 30;
  return (
    <Pressable
      label={t('common_back')}
      onPress={onClick}
      size={chevron}
      style={nonAbsolute ? undefined : { left, position: 'absolute', top, zIndex: 10000 }}
    >
      <Icon name="chevron-left" size={chevron} color={color} />
    </Pressable>
  );
}
