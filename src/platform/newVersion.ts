import { Platform } from 'react-native';
import { ENV } from '@/constants/env';
import { openAddress } from '@/utils/openAddress';

/** URL schemes of the App Store and Google Play. */
const STORE_SCHEMES = ['itms-apps', 'market'];

/** Opens the app's page in the phone's store. */
export function updateApp(): void {
  void openAddress(ENV.STORE_URLS[Platform.OS as keyof typeof ENV.STORE_URLS], STORE_SCHEMES);
}

/** Always false: phones have all code of their version installed. */
export const isOutdated = async (): Promise<boolean> => false;
