import { Platform } from 'react-native';
import { ENV } from '@/constants/env';
import { openAddress } from '@/utils/openAddress';

/** The schemes of the two phones' own store apps. */
const STORE_SCHEMES = ['itms-apps', 'market'];

/** Leads to the app's page in the phone's store. */
export function getNewVersion(): void {
  void openAddress(ENV.STORE_URLS[Platform.OS as keyof typeof ENV.STORE_URLS], STORE_SCHEMES);
}

/** Phones hold all the code of their version. */
export const isOutdated = async (): Promise<boolean> => false;
