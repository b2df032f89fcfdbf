import { weakMapMemoize } from 'reselect';
import { languageSettingsGenerator } from '@/records/language';
import type { RawLookup } from '@/records/lookup';
import { settingsGenerator } from '@/records/settings/storeSettings';
import type { AuthData, LaunchData } from './data';
import { stageSelector } from './stage';

type State = { auth: { data: AuthData } };

/** The company whose code was typed, until its account is open; else the member's own. */
export const companyOf = (state: State): RawLookup | LaunchData =>
  (stageSelector(state) !== 'app' && state.auth.data.lookup) || state.auth.data.launch;

/** A company's raw settings as screens read them, the same record for the same settings. */
export const settingsOf = weakMapMemoize((raw: LaunchData['settings']) =>
  raw ? settingsGenerator(raw) : null,
);

/** The same for the company's own words. */
export const wordsOf = weakMapMemoize((raw: LaunchData['language_settings']) =>
  raw ? languageSettingsGenerator(raw) : null,
);
