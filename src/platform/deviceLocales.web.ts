import type * as phone from './deviceLocales';

function read(tag: string): phone.DeviceLocale {
  const [languageCode = null, ...rest] = tag.split('-');
  return { languageCode, regionCode: rest.find((part) => /^([A-Z]{2}|\d{3})$/.test(part)) ?? null };
}

/** Expo's own reading formats numbers in each language, which takes a tenth of the whole start. */
export const deviceLocales: typeof phone.deviceLocales = () => navigator.languages.map(read);
