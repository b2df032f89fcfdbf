import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';
import type { Phone } from './form';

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
export function typePhone(countryCode: CountryCode, typed: string): Phone {
  const digits = typed.replace(/\D/g, '');
  const found = parsePhoneNumberFromString(typed, countryCode);
  if (found?.isValid() && digits.endsWith(found.countryCallingCode + found.nationalNumber)) {
    const home = found.country ?? found.getPossibleCountries()[0] ?? countryCode;
    return phoneOf(home, found.formatNational().replace(/\D/g, ''));
  }
  return phoneOf(countryCode, typed.trim().startsWith('+') ? `+${digits}` : digits);
}
