import type * as phone from './deviceLocales';

function read(tag: string): phone.DeviceLocale {
  const [languageCode = null, ...rest] = tag.split('-');
  return { languageCode, regionCode: rest.find((part) => /^([A-Z]{2}|\d{3})$/.test(part)) ?? null };
}

/** Replaces Expo's `getLocales`: that formats numbers in each language, a tenth of the start-up. */
export const deviceLocales: typeof phone.deviceLocales = () => navigator.languages.map(read);
