import { getLocales } from 'expo-localization';

export type DeviceLocale = { languageCode: string | null; regionCode: string | null };

/** The languages that the member has chosen on the device, the most wanted first. */
export const deviceLocales = (): readonly DeviceLocale[] => getLocales();
