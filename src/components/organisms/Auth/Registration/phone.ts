import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';

/** A number as people write it at home, and the country that it belongs to. */
export interface Phone {
  country: CountryCode;
  number: string;
}

export const countryCodes = getCountries();
export const callingCodeOf = (country: CountryCode) => `+${getCountryCallingCode(country)}`;

/** The two letters of a country as its flag. */
export const flagOf = (country: CountryCode) =>
  String.fromCodePoint(...[...country].map((letter) => 0x1f1a5 + letter.charCodeAt(0)));

/**
 * Takes what was typed. Phones and browsers fill in the whole number, calling code included: that
 * goes into its own place.
 */
export function typePhone(country: CountryCode, typed: string): Phone {
  const digits = typed.replace(/\D/g, '');
  const found = parsePhoneNumberFromString(typed, country);
  if (found?.isValid() && digits.endsWith(found.countryCallingCode + found.nationalNumber)) {
    const home = found.country ?? found.getPossibleCountries()[0] ?? country;
    return { country: home, number: found.formatNational().replace(/\D/g, '') };
  }
  return { country, number: typed.trim().startsWith('+') ? `+${digits}` : digits };
}

export const isPhoneValid = ({ country, number }: Phone) =>
  !number.startsWith('+') && Boolean(parsePhoneNumberFromString(number, country)?.isValid());

/** The number as the server takes it: the calling code, then the number as it was typed. */
export const wholeNumber = ({ country, number }: Phone) =>
  number ? `${callingCodeOf(country)}${number}` : undefined;
