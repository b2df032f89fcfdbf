import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';
import type { State } from '@/state/framework/typing';
import { accountOperations } from './accounts';
import { companyOperations } from './company';
import { type AuthData, initialAuth } from './data';
import { launchOperations } from './launch';
import { lookupOperations } from './lookup';
import { memberUpdateOperations } from './memberUpdate';
import { profileOperations } from './profile';
import { signInOperations } from './signIn';
import { signUpOperations } from './signUp';

const operation = operations<AuthData>();

const table = {
  ...lookupOperations,
  ...signUpOperations,
  ...signInOperations,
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

  /** The catalogue's news have been seen. */
  removeNewsNotifs: operation({ type: 'auth/remove_news_notifs' }),
};

/** How far a flow that the profile page started has come. */
const flags = {
  available: {
    /** The company is looked up; only the expected member may sign in now. */
    isFromProfileLoginGetStore: false,
    profileLoginOtherAccountAvailable: false,
    profileAddOtherAccountAvailable: false,
  },
};

/** The member, the company and the launch data: the device holds only copies of the server's. */
export const auth = createDomain('auth', { data: initialAuth, flags }, table);

export type AuthState = State<AuthData, typeof table, typeof flags>;
