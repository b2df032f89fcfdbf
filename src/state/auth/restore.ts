import { languageSettingsGenerator } from '@/records/language';
import { settingsGenerator } from '@/records/settings/storeSettings';
import type { AuthState } from './auth';

/** Builds anew what an older version built without the fields that have been added since. */
export function restoreAuth(auth: AuthState): AuthState {
  const { launch } = auth.data;
  const { settings_data, language_settings_data } = launch;
  const settings = settings_data && settingsGenerator(settings_data);
  const language_settings =
    language_settings_data && languageSettingsGenerator(language_settings_data);
  return { ...auth, data: { ...auth.data, launch: { ...launch, settings, language_settings } } };
}
