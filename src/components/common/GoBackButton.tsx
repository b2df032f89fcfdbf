import { colors } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { useSpoken } from './useSpoken';

type GoBackButtonProps = {
  onClick?: (() => void) | undefined;
  color?: string;
  size?: number;
  top?: number;
  left?: number;
  /** Takes its place in the layout, instead of lying over the screen. */
  nonAbsolute?: boolean;
};

export function GoBackButton(props: GoBackButtonProps) {
  const { onClick, color = colors.white, size, top = 0, left = 0, nonAbsolute } = props;
  const spoken = useSpoken();
  const chevron = size ? size / 1.5 : 30;
  return (
    <Pressable
      label={spoken.back}
      onPress={onClick}
      size={chevron}
      style={nonAbsolute ? undefined : { left, position: 'absolute', top, zIndex: 10000 }}
    >
      <Icon name="chevron-left" size={chevron} color={color} />
    </Pressable>
  );
}
