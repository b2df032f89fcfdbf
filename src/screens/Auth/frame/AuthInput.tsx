import { Input, type InputProps } from '@/components/common/Input';
import { shades } from '@/components/common/shades';

/** A text field in the colours of the sign-in pages. */
export const AuthInput = (props: InputProps) => (
  <Input keyboardAppearance="dark" placeholderTextColor={shades.hint} {...props} />
);
