import { getLocales } from 'expo-localization';

export type DeviceLocale = { languageCode: string | null; regionCode: string | null };

/** The languages set on the device, the preferred one first. */
export const deviceLocales = (): readonly DeviceLocale[] => getLocales();
