import type { CountryCode } from 'libphonenumber-js/min';
import { useEffect, useState } from 'react';
import type { Language } from '@/localization/languages';
import { useTexts } from '@/localization/useTexts';
import { recordError } from '@/services/crashReports';
import { countries } from './phone';

type Names = { countries: Record<string, string | string[]> };

/** Phones have no names of countries for apps: each language is loaded when it is needed. */
const files: Record<Language, () => Promise<{ default: Names }>> = {
  de: () => import('i18n-iso-countries/langs/de.json'),
  el: () => import('i18n-iso-countries/langs/el.json'),
  en: () => import('i18n-iso-countries/langs/en.json'),
  es: () => import('i18n-iso-countries/langs/es.json'),
  fr: () => import('i18n-iso-countries/langs/fr.json'),
  it: () => import('i18n-iso-countries/langs/it.json'),
  ja: () => import('i18n-iso-countries/langs/ja.json'),
  nl: () => import('i18n-iso-countries/langs/nl.json'),
  ru: () => import('i18n-iso-countries/langs/ru.json'),
  zh: () => import('i18n-iso-countries/langs/zh.json'),
};

/**
 * All countries with their calling codes, the chosen one first. Shows country codes until the names
 * have loaded.
 */
export function useCountries(chosen: CountryCode) {
  const [names, setNames] = useState<Names['countries']>({});
  const { language } = useTexts();
  useEffect(() => {
    files[language]().then((file) => setNames(file.default.countries), recordError);
  }, [language]);

  return countries
    .map(({ countryCode, callingCode }) => ({
      value: countryCode,
      label: `${[names[countryCode] ?? countryCode].flat()[0]} +${callingCode}`,
    }))
    .sort(
      (a, b) =>
        Number(b.value === chosen) - Number(a.value === chosen) ||
        a.label.localeCompare(b.label, language),
    );
}
