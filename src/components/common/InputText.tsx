import { colors } from '@/theme/theme';
import { Input, type InputProps } from './Input';

type InputTextProps = Omit<InputProps, 'label' | 'labelColor' | 'isTextarea'> & {
  label?: { content: string; color?: string };
  textarea?: boolean;
};

/** A plain text field whose label has a colour of its own. */
export function InputText({ label, textarea, ...props }: InputTextProps) {
  return (
    <Input
      {...props}
      label={label?.content}
      labelColor={label?.color ?? colors.white}
      isTextarea={textarea}
    />
  );
}
