import { useState } from 'react';
import PhoneField, { type PhoneFieldProps } from './PhoneField';
import { formatPhone, type Phone, parsePhone } from './phone';

export type PhoneNumberFieldProps = Pick<PhoneFieldProps, 'isValid' | 'feedback' | 'look'> & {
  /** The whole number that the server holds; empty without one. */
  held: string;
  onChange: (number: string) => void;
};

/** Changes a telephone number that is kept as one text. */
export default function PhoneNumberField({ held, onChange, ...field }: PhoneNumberFieldProps) {
  const [typed, setTyped] = useState<Phone | null>(null);
  return (
    <PhoneField
      {...field}
      phone={typed ?? parsePhone(held)}
      onChange={(phone) => {
        setTyped(phone);
        onChange(formatPhone(phone));
      }}
    />
  );
}
