/*
 * Builds the company's lookup answer from its stored settings, texts and login, together with the
 * terms. The terms have their own function because the launch answer sends them as accepted, while
 * the lookup sends them as not accepted.
 */
import type { RawTerms } from '../../src/records/documents.ts';
import type { RawLookup } from '../../src/records/lookup.ts';
import { authorizationAddress } from '../identity/addresses.ts';
import { paper } from '../pictures/addresses.ts';
import { REWARDS } from '../world/battles.ts';
import { seconds } from '../world/dates.ts';
import type { Company } from '../world/types.ts';
import { dictionary } from './dictionary.ts';

export const terms = (accepted: boolean): RawTerms => ({
  cgu: paper('terms'),
  charte: paper('charter'),
  accept: accepted ? 'yes' : 'no',
});

/** `origin`: the web app's origin; phones send none. */
export function rawLookup(company: Company, language: string, origin?: string): RawLookup {
  // False for other kinds of login. Spreading false adds no property, so only an OAuth company
  // gets an authorization address.
  const singleSignOn = company.login.login === 'oauth' && {
    oauth_authorization_url: authorizationAddress(origin),
  };
  return {
    store: company.store,
    code_store: { ...company.login, ...singleSignOn },
    settings: company.settings,
    settings_globals: REWARDS,
    language_settings: dictionary(company, language),
    languages: company.languages,
    jobs: company.jobs,
    cgu: terms(false),
    timestamp: seconds(Date.now()),
  };
}
