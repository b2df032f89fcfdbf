import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';
import type { State } from '@/state/framework/typing';
import { accountOperations } from './accounts';
import { companyOperations } from './company';
import { type AuthData, initialAuth, initialLaunch } from './data';
import { withLanguageChoice } from './language';
import { launchOperations } from './launch';
import { lookupOperations } from './lookup';
import { memberUpdateOperations } from './memberUpdate';
import { profileOperations } from './profile';
import { signInOperations } from './signIn';
import { companyPart } from './signInUpdates';
import { signOutOperations } from './signOut';
import { signUpOperations } from './signUp';

const operation = operations<AuthData>();

const table = {
  ...lookupOperations,
  ...signUpOperations,
  ...signInOperations,
  ...signOutOperations,
  ...launchOperations,
  ...profileOperations,
  ...memberUpdateOperations,
  ...companyOperations,
  ...accountOperations,

  /** The tour for new members is over. */
  confirmOnboarding: operation({
    type: 'auth/confirm_onboarding',
    apply: () => ({ data: { firstConnect: false } }),
  }),

  removeNewsNotifs: operation({
    type: 'auth/remove_news_notifs',
    apply: () => ({ data: { removeNewsNotifs: true } }),
  }),
};

/** The member, the company and the launch data: the device holds only copies of the server's. */
export const auth = createDomain(
  {
    data: initialAuth,
    outlives: ({ launch, ...data }, isSamePerson) => ({
      isUpdateRequired: data.isUpdateRequired,
      clean_cache: data.clean_cache,
      accounts: data.accounts,
      lookup: data.lookup,
      newcomer: data.newcomer,
      connectedUsers: isSamePerson ? withLanguageChoice(data) : [],
      // The next member's launch brings the company's texts in their own language, if it has any.
      launch: { ...initialLaunch, ...companyPart(launch), language_settings: null },
    }),
  },
  table,
);

export type AuthState = State<AuthData, typeof table>;
