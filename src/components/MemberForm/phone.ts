import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';

/** A number as people write it at home, with the country that it belongs to. */
export interface Phone {
  countryCode: CountryCode;
  callingCode: string;
  number: string;
  isValid: boolean;
}

/** Where most members live. */
const HOME = 'FR';

/** Islands with a calling code, but without a name in the lists of countries. */
const NAMELESS: readonly CountryCode[] = ['AC', 'TA'];

export const countries = getCountries()
  .filter((countryCode) => !NAMELESS.includes(countryCode))
  .map((countryCode) => ({
    countryCode,
    callingCode: String(getCountryCallingCode(countryCode)),
  }));

export const phoneOf = (countryCode: CountryCode, number: string): Phone => ({
  countryCode,
  callingCode: getCountryCallingCode(countryCode),
  number,
  // A plus means that another country's code is still being written.
  isValid:
    !number.startsWith('+') && parsePhoneNumberFromString(number, countryCode)?.isValid() === true,
});

/**
 * Takes what was typed. Phones and browsers fill in the whole number, calling code included: that
 * goes into its own place.
 */
export function parseTypedPhone(countryCode: CountryCode, typed: string): Phone {
  const digits = typed.replace(/\D/g, '');
  const found = parsePhoneNumberFromString(typed, countryCode);
  if (found?.isValid() && digits.endsWith(found.countryCallingCode + found.nationalNumber)) {
    const home = found.country ?? found.getPossibleCountries()[0] ?? countryCode;
    return phoneOf(home, found.formatNational().replace(/\D/g, ''));
  }
  return phoneOf(countryCode, typed.trim().startsWith('+') ? `+${digits}` : digits);
}

/** A number that the server holds, as it was written there. */
export function parsePhone(held: string): Phone {
  const found = parsePhoneNumberFromString(held, HOME);
  return found?.country
    ? phoneOf(found.country, found.formatNational().replace(/\D/g, ''))
    : phoneOf(HOME, held.trim());
}

/** The whole number, calling code and all; nothing where none was written. */
export function formatPhone({ countryCode, callingCode, number }: Phone): string {
  if (!number) return '';
  return parsePhoneNumberFromString(number, countryCode)?.number ?? `+${callingCode}${number}`;
}
