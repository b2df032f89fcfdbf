import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { Input, type InputProps } from './Input';

type IconInputTextProps = Omit<InputProps, 'style' | 'label' | 'labelColor' | 'isValid'> & {
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** A white text field with an icon at its end. */
export const IconInputText = ({ wrapperStyle, ...props }: IconInputTextProps) => (
  <Input
    color={colors.black}
    backgroundColor={colors.white}
    placeholderTextColor={colors.grey}
    {...props}
    style={wrapperStyle}
  />
);
