import type { Answer } from '@/records/answer';
import type { RawTerms } from '@/records/documents';
import type { RawJob } from '@/records/job';
import type { RawDictionary, RawLanguage } from '@/records/language';
import type { RawBattleRewards } from '@/records/rewards';
import type { RawSettings } from '@/records/settings/raw';
import type { RawStore } from '@/records/store';

/** How the members of a company sign in. */
export type RawStoreCode = {
  code_store: string;
  /** "oauth": by single sign-on, at the address given. */
  login: 'oauth' | (string & {});
  oauth_authorization_url?: string;
};

/** The company's data for a company code, before the member signs in. */
export type RawLookup = {
  store: RawStore;
  code_store: RawStoreCode;
  settings: RawSettings;
  settings_globals: RawBattleRewards;
  language_settings: RawDictionary;
  languages: RawLanguage[];
  jobs: RawJob[];
  cgu: RawTerms;
  timestamp: number;
};

export type LookupAnswer = Answer<RawLookup>;
