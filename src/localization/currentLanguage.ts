import { getLocales } from 'expo-localization';
import { isLanguage, type Language } from './languages';

interface Locale {
  languageCode: string | null;
  regionCode: string | null;
}

/** The first of the device's languages that the app speaks, else its country's, else English. */
export function languageOf(locales: readonly Locale[]): Language {
  const codes = locales.map(({ languageCode }) => languageCode);
  const country = locales[0]?.regionCode?.toLowerCase();
  return [...codes, country].find(isLanguage) ?? 'en';
}

let current: Language | undefined;

/** The interface language; it stays the same while the app runs. */
export function getCurrentLanguage(): Language {
  current ??= languageOf(getLocales());
  return current;
}
