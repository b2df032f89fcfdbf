import { useState } from 'react';
import { View } from 'react-native';
import PhoneField, { type PhoneFieldProps } from './PhoneField';
import { type Phone, phoneOf } from './phone';

type InputPhoneProps = Pick<PhoneFieldProps, 'look'> & {
  countryCode: Phone['countryCode'];
  width?: number;
  /** Told another country once it is chosen. */
  onSelect?: (countryCode: Phone['countryCode']) => void;
};

/** A telephone number that the field keeps to itself. */
export function InputPhone({ countryCode, width, onSelect, look }: InputPhoneProps) {
  const [phone, setPhone] = useState(() => phoneOf(countryCode, ''));
  return (
    <View style={{ width }}>
      <PhoneField
        look={look}
        isValid={null}
        phone={phone}
        onChange={(next) => {
          if (next.countryCode !== phone.countryCode) onSelect?.(next.countryCode);
          setPhone(next);
        }}
      />
    </View>
  );
}
