import { useState } from 'react';
import PhoneField, { type PhoneFieldProps } from './PhoneField';
import { formatPhone, type Phone, parsePhone } from './phone';

export type PhoneNumberFieldProps = Pick<PhoneFieldProps, 'isValid' | 'feedback' | 'look'> & {
  /** The full number saved on the server; empty if there is none. */
  held: string;
  onChange: (number: string) => void;
};

/** Edits a phone number that is saved as one string. */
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
