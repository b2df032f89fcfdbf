import type { RawTerms } from '../../src/records/documents.ts';
import type { RawLookup } from '../../src/records/lookup.ts';
import type { RawBattleRewards } from '../../src/records/rewards.ts';
import { authorizationAddress } from '../identity/addresses.ts';
import { paper } from '../pictures/addresses.ts';
import { seconds } from '../world/dates.ts';
import type { Company } from '../world/types.ts';

export const rewards: RawBattleRewards = {
  BATTLE_VICTORY: { xp: 20 },
  BATTLE_DEFEAT: { xp: 5 },
  BATTLE_MEMBERS_VICTORY: { xp: 40 },
  BATTLE_MEMBERS_DEFEAT: { xp: 5 },
  BATTLE_POS_VICTORY: { xp: 60 },
  BATTLE_POS_DEFEAT: { xp: 10 },
};

export const terms = (accepted: boolean): RawTerms => ({
  cgu: paper('terms'),
  charte: paper('charter'),
  accept: accepted ? 'yes' : 'no',
});

/** `origin` is that of the web page that asks, if one does. */
export function rawLookup(company: Company, origin: string | undefined): RawLookup {
  const singleSignOn = company.login.login === 'oauth' && {
    oauth_authorization_url: authorizationAddress(origin),
  };
  return {
    store: company.store,
    code_store: { ...company.login, ...singleSignOn },
    settings: company.settings,
    settings_globals: rewards,
    // Without texts of the company's own, the built-in ones stay.
    language_settings: {},
    languages: company.languages,
    jobs: company.jobs,
    cgu: terms(false),
    timestamp: seconds(Date.now()),
  };
}
