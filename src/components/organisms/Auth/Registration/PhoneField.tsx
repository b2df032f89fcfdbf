/*
 * Edits a telephone number as a pair of country and national number, both owned by the parent.
 * Typed text goes through typePhone, while the country button opens a sheet that can be searched.
 * Either way the parent receives a complete new phone object, and only the open state of the sheet
 * is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Input } from '@/components/common/Input';
import { Pressable } from '@/components/common/Pressable';
import { SelectSheet } from '@/components/common/SelectSheet';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { callingCodeOf, flagOf, type Phone, typePhone } from './phone';
import { useCountries } from './useCountries';

interface PhoneFieldProps {
  phone: Phone;
  /**
   * May bring another country along with the number. With FR chosen, a pasted +33 6 12 34 56 78
   * ends in the calling code and the national number, so it comes back as FR and 0612345678; a
   * valid number from elsewhere changes the country too.
   */
  onChange: (phone: Phone) => void;
  /**
   * True reaches the input as null and not as true: the field is told when a number is wrong, but
   * is never given a mark for a right one.
   */
  isValid: boolean;
}

/** A telephone number with the country that it belongs to. */
export function PhoneField({ phone, onChange, isValid }: PhoneFieldProps) {
  const { t } = useTexts();
  const { country, number } = phone;
  return (
    <View style={styles.row}>
      <CountrySelect phone={phone} onChange={onChange} />
      <Input
        kind="phone"
        placeholder={t('auth_phone_placeholder')}
        value={number}
        onChangeText={(typed) => onChange(typePhone(country, typed))}
        isValid={isValid ? null : false}
        onReset={() => onChange({ country, number: '' })}
        maxLength={42}
        keyboardAppearance="dark"
        style={styles.number}
      />
    </View>
  );
}

/**
 * Gets the whole phone and not just the country, because a new choice has to hand the number back
 * with it.
 */
function CountrySelect({ phone, onChange }: Omit<PhoneFieldProps, 'isValid'>) {
  const { t } = useTexts();
  const countries = useCountries();
  const [isOpen, setIsOpen] = useState(false);
  const { country } = phone;
  // Looks up the translated name for the spoken label; the flag and the calling code are worked
  // out from the country code itself.
  const chosen = countries.find(({ value }) => value === country);
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable
        label={`${t('common_select_country')}: ${chosen?.label}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={styles.country}
      >
        <Text style={styles.flag}>{flagOf(country)}</Text>
        <Text style={styles.code}>{callingCodeOf(country)}</Text>
        <Icon name="chevron-down" size={16} color={colors.white} />
      </Pressable>
      <SelectSheet
        isOpen={isOpen}
        onClose={close}
        title={t('common_select_country')}
        items={countries}
        isChosen={({ value }) => value === country}
        choose={({ value }) => {
          // Only the country changes. The digits stay as they were typed, and from then on they
          // are judged by the rules of the new country.
          onChange({ ...phone, country: value });
          // The sheet is controlled from here, so it stays open after a choice unless it is closed
          // explicitly.
          close();
        }}
        multiple={false}
        searchable
        icon={({ value }) => <Text style={styles.flag}>{flagOf(value)}</Text>}
      />
    </>
  );
}

/**
 * The country button keeps its natural width and the number takes what is left of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  country: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: colors.input,
    borderRadius: 15,
    flexDirection: 'row',
    gap: 6,
    height: 50,
    paddingHorizontal: 14,
  },
  flag: { fontSize: 22 },
  code: { color: colors.white, fontFamily: fonts.gilroy.bold },
  number: { flex: 1, width: 'auto' },
});
