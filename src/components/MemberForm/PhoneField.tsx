import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Input, type InputProps } from '@/components/common/Input';
import { Pressable } from '@/components/common/Pressable';
import { SelectSheet } from '@/components/common/SelectSheet';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { Flag } from './Flag';
import { type Phone, parseTypedPhone, phoneOf } from './phone';
import { useCountries } from './useCountries';

export interface PhoneFieldProps {
  phone: Phone;
  onChange: (phone: Phone) => void;
  isValid: false | null;
  feedback?: string | undefined;
  /** Colours; by default those for the sign-in background. */
  look?: Pick<InputProps, 'color' | 'backgroundColor' | 'placeholderTextColor'>;
}

const onColor = { color: colors.white, placeholderTextColor: shades.hint };

/** A telephone number with the country that it belongs to. */
export default function PhoneField(props: PhoneFieldProps) {
  const { phone, onChange, isValid, feedback, look = onColor } = props;
  const { t } = useTexts();
  const { countryCode, number } = phone;
  return (
    <View style={styles.row}>
      <CountrySelect phone={phone} onChange={onChange} look={look} />
      <Input
        {...look}
        kind="phone"
        placeholder={t('auth_phone_placeholder')}
        value={number}
        onChangeText={(typed) => onChange(parseTypedPhone(countryCode, typed))}
        isValid={isValid}
        feedback={feedback}
        focusOnFault
        onReset={() => onChange(phoneOf(countryCode, ''))}
        maxLength={42}
        style={styles.number}
      />
    </View>
  );
}

function CountrySelect({ phone, onChange, look }: Omit<PhoneFieldProps, 'isValid' | 'feedback'>) {
  const { t } = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  const { countryCode, callingCode, number } = phone;
  const { color = colors.white, backgroundColor = colors.input } = look ?? {};
  const countries = useCountries(countryCode);
  const chosen = countries[0];
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable
        label={`${t('common_select_country')}: ${chosen?.label}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={[styles.country, { backgroundColor }]}
      >
        <Flag country={countryCode} />
        <Text style={[styles.code, { color }]}>+{callingCode}</Text>
        <Icon name="chevron-down" size={16} color={color} />
      </Pressable>
      <SelectSheet
        isOpen={isOpen}
        onClose={close}
        title={t('common_select_country')}
        items={countries}
        isChosen={({ value }) => value === countryCode}
        choose={({ value }) => {
          onChange(phoneOf(value, number));
          close();
        }}
        multiple={false}
        searchable
        icon={({ value }) => <Flag country={value} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  country: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: 15,
    flexDirection: 'row',
    gap: 4,
    height: 50,
    paddingHorizontal: 10,
  },
  code: { fontFamily: fonts.gilroy.bold },
  number: { flex: 1, width: 'auto' },
});
