import { weakMapMemoize } from 'reselect';
import { languageSettingsGenerator } from '@/records/language';
import type { RawLookup } from '@/records/lookup';
import { settingsGenerator } from '@/records/settings/storeSettings';
import type { AuthData, LaunchData } from './data';
import { stageSelector } from './stage';

type State = { auth: { data: AuthData } };

/** During the sign-in, the company whose code was typed; otherwise the member's own. */
export const companyOf = (state: State): RawLookup | LaunchData =>
  (stageSelector(state) !== 'app' && state.auth.data.lookup) || state.auth.data.launch;

/** Maps a company's settings for screens, once for each record. */
export const settingsOf = weakMapMemoize((raw: LaunchData['settings']) =>
  raw ? settingsGenerator(raw) : null,
);

/** Maps the company's own texts for screens, once for each record. */
export const wordsOf = weakMapMemoize((raw: LaunchData['language_settings']) =>
  raw ? languageSettingsGenerator(raw) : null,
);
