import { type DeviceLocale, deviceLocales } from '@/platform/deviceLocales';
import { isLanguage, type Language } from './languages';

/** The first of the device's languages that the app has, else its country's, else English. */
export function languageOf(locales: readonly DeviceLocale[]): Language {
  const codes = locales.map(({ languageCode }) => languageCode);
  const country = locales[0]?.regionCode?.toLowerCase();
  return [...codes, country].find(isLanguage) ?? 'en';
}

let current: Language | undefined;

/** The device's language, if the app has it. Read only once. */
export function getCurrentLanguage(): Language {
  current ??= languageOf(deviceLocales());
  return current;
}
