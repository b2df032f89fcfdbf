import { Input, type InputProps } from '@/components/common/Input';
import { shades } from '@/components/common/shades';

/** A text field on the sign-in colour. */
export const AuthInput = (props: InputProps) => (
  <Input keyboardAppearance="dark" placeholderTextColor={shades.hint} {...props} />
);
