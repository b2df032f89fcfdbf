import { useState } from 'react';
import { View } from 'react-native';
import PhoneField, { type PhoneFieldProps } from './PhoneField';
import { type Phone, phoneOf } from './phone';

type InputPhoneProps = Pick<PhoneFieldProps, 'look'> & {
  countryCode: Phone['countryCode'];
  width?: number;
  /** Called when another country is chosen. */
  onSelect?: (countryCode: Phone['countryCode']) => void;
};

/** A `PhoneField` that keeps the number in its own state. */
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
