import { ENV } from '@/constants/env';
import { documentsGenerator } from '@/records/documents';
import { jobsGenerator } from '@/records/job';
import { languageSettingsGenerator } from '@/records/language';
import type { LookupAnswer, RawLookup } from '@/records/lookup';
import { settingsGenerator } from '@/records/settings/storeSettings';
import { operations } from '@/state/framework/operation';
import type { AuthData, LaunchData } from './data';
import { deviceFacts } from './deviceFacts';

/** How long the sign-in steps wait before they tell the member to look at the connection. */
export const SIGN_IN_TIMEOUT = 20_000;

interface LookupArgs {
  code_store: string;
  /** Asked before signing in again to a linked account. */
  isFromProfileLogin?: boolean;
}

/** The company's part of the launch data, from its record alone. */
function launchOf(held: LaunchData, lookup: RawLookup): LaunchData {
  return {
    ...held,
    store: lookup.store,
    code_store: lookup.code_store,
    timestamp: lookup.timestamp,
    language: lookup.languages,
    settings_data: lookup.settings,
    settings: settingsGenerator(lookup.settings),
    settings_globals: lookup.settings_globals,
    language_settings_data: lookup.language_settings,
    language_settings: languageSettingsGenerator(lookup.language_settings),
    jobs: jobsGenerator(lookup.jobs),
    documents: documentsGenerator(lookup.store, lookup.cgu),
  };
}

const operation = operations<AuthData>();

export const lookupOperations = {
  /** Finds the company of a code. */
  getStore: operation<LookupArgs, RawLookup>({
    type: 'auth/get_store',
    route: '/Store/getV2',
    timeout: SIGN_IN_TIMEOUT,
    async run({ args: { code_store }, post, storage }) {
      const answer = await post<LookupAnswer>({ code_store, ...(await deviceFacts(storage)) });
      return answer.response;
    },
    apply: ({ data }, { data: lookup, args }) => ({
      available: { isFromProfileLoginGetStore: Boolean(args.isFromProfileLogin) },
      data: { launch: launchOf(data.launch, lookup) },
    }),
    after: ({ data }, { storage }) => storage.set('@loginType', data.code_store?.login ?? ''),
  }),

  /** Asks for the app's own texts, as the server has them. */
  getLanguageLaunch: operation({
    type: 'auth/language_launch',
    route: 'Languages/launch',
    token: 'none',
    body: () => ({ code_app: ENV.CODE_APP }),
  }),
};
