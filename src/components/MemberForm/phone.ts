import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';

/** A phone number in national format, with its country. */
export interface Phone {
  countryCode: CountryCode;
  callingCode: string;
  number: string;
  isValid: boolean;
}

/** The default country: most members live there. */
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
 * Parses the text typed. Phones and browsers fill in numbers with their calling code: it selects
 * the country.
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

/** Parses a number from the server. An invalid number is kept as it is. */
export function parsePhone(held: string): Phone {
  const found = parsePhoneNumberFromString(held, HOME);
  return found?.country
    ? phoneOf(found.country, found.formatNational().replace(/\D/g, ''))
    : phoneOf(HOME, held.trim());
}

/** The full number with its calling code. A shop's extension is no full number: it stays as typed. */
export function formatPhone({ countryCode, number }: Phone): string {
  const found = parsePhoneNumberFromString(number, countryCode);
  return found?.isPossible() ? found.number : number;
}
