import { languageSettingsGenerator } from '@/records/language';
import { settingsGenerator } from '@/records/settings/storeSettings';
import type { AuthState } from './auth';
import { initialLaunch } from './data';

/**
 * Brings a saved slice up to this version: built records are built anew, since an older version
 * built them without what has been added since.
 */
export function restoreAuth(auth: AuthState): AuthState {
  const launch = { ...initialLaunch, ...auth.data.launch };
  const { settings_data, language_settings_data } = launch;
  return {
    ...auth,
    data: {
      ...auth.data,
      launch: {
        ...launch,
        settings: settings_data && settingsGenerator(settings_data),
        language_settings:
          language_settings_data && languageSettingsGenerator(language_settings_data),
      },
    },
  };
}
