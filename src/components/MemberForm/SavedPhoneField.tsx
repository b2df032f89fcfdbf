import { useState } from 'react';
import PhoneField, { type PhoneFieldProps } from './PhoneField';
import { formatPhone, type Phone, parsePhone } from './phone';

export type SavedPhoneFieldProps = Pick<PhoneFieldProps, 'isValid' | 'feedback' | 'look'> & {
  /** The full number saved on the server; empty if there is none. */
  saved: string;
  onChange: (number: string) => void;
};

/** Changes a telephone number that is kept as one text. */
export default function SavedPhoneField({ saved, onChange, ...field }: SavedPhoneFieldProps) {
  const [typed, setTyped] = useState<Phone | null>(null);
  return (
    <PhoneField
      {...field}
      phone={typed ?? parsePhone(saved)}
      onChange={(phone) => {
        setTyped(phone);
        onChange(formatPhone(phone));
      }}
    />
  );
}
