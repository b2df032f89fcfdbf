import { createDomain, type State } from '@/state/framework/domain';
import { accountOperations } from './accounts';
import { type AuthData, initialAuth } from './data';
import { launchOperations } from './launch';
import { memberOperations } from './member';
import { signInOperations } from './signIn';

const table = {
  ...signInOperations,
  ...launchOperations,
  ...memberOperations,
  ...accountOperations,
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
