import { operations } from '@/state/framework/operation';
import type { AccountLink, AuthData, KnownAccount } from './data';
import { flowsEnded, linkOf, withLink } from './links';

const operation = operations<AuthData>();

interface SwitchArgs {
  /** The account to switch to; none ends the switch. */
  mainUser?: AccountLink | null;
  /** An account that leaves this device, with who leaves it. */
  disconnectedUser?: AccountLink;
  /** Gives up, or ends, what the profile page had started. */
  reset?: boolean;
  /** An account just added, to be listed beside the others. */
  userToAdd?: AccountLink;
  /** All three together link two accounts on the server. */
  authentification_token?: string;
  autologin_hash?: string;
  code_store?: string;
}

function switched({ connectedUsers }: AuthData, args: SwitchArgs): AccountLink[] {
  const { mainUser, disconnectedUser, userToAdd } = args;
  // Of an account that was logged out of, the device keeps no token.
  const left = disconnectedUser
    ? withLink(connectedUsers, {
        ...disconnectedUser,
        connected: false,
        autologin_hash: undefined,
      })
    : connectedUsers;
  const joined = mainUser ? withLink(left, { ...mainUser, connected: true }) : left;
  return userToAdd ? withLink(joined, { ...userToAdd, connected: true }) : joined;
}

/** The account that the member leaves by the switch. */
function leftBy(data: AuthData, { mainUser }: SwitchArgs): AccountLink | null {
  return mainUser && data.currentMember ? linkOf(data, data.currentMember) : null;
}

interface LeaveArgs {
  isAuthenticated?: boolean;
  email?: string | null;
  registrationnum?: string | null;
  fromdisconnect?: boolean;
  fromchangeAccount?: boolean;
}

export const accountOperations = {
  /** Starts or ends a switch between linked accounts, and links a new one on the server. */
  addOtherAccount: operation<SwitchArgs>({
    type: 'auth/addOtherAccount',
    route: '/Member/addMemberGateway',
    leaves: ({ mainUser }) => Boolean(mainUser),
    async run({ args: { authentification_token, autologin_hash, code_store }, post }) {
      const isLinking = authentification_token && autologin_hash && code_store;
      return isLinking ? post({ authentification_token, autologin_hash, code_store }) : null;
    },
    apply({ data }, { args }) {
      return {
        available: flowsEnded.available,
        errors: { launch: null, getProfile: null },
        data: {
          ...flowsEnded.data,
          ...(args.reset && { isAuthenticated: true, firstConnect: false }),
          mainUser: args.mainUser ?? null,
          switchedFrom: args.reset || args.disconnectedUser ? null : leftBy(data, args),
          connectedUsers: switched(data, args),
        },
      };
    },
    refuse: () => ({
      available: flowsEnded.available,
      data: { ...flowsEnded.data, mainUser: null, switchedFrom: null },
    }),
  }),

  /** Switches to a linked account that the device has no list of; without one, gives that up. */
  loginOtherAccount: operation<{ loginUser?: AccountLink } | undefined>({
    type: 'auth/loginOtherAccount',
    leaves: (args) => Boolean(args?.loginUser),
    apply({ data }, { args }) {
      const mainUser = args?.loginUser ?? null;
      return { data: { mainUser, switchedFrom: leftBy(data, { mainUser }) } };
    },
  }),

  deleteOtherAccount: operation<{ authentification_token?: string; idmember: number }>({
    type: 'auth/deleteOtherAccount',
    route: '/Member/deleteMemberGateway',
    token: ({ authentification_token }) => authentification_token,
    body: ({ idmember }) => ({ idmember }),
    apply: ({ data }, { args }) => ({
      data: {
        connectedUsers: data.connectedUsers.filter(({ user_id }) => user_id !== args.idmember),
        gateways: data.gateways.filter(({ idmember }) => idmember !== args.idmember),
      },
    }),
  }),

  /** Signs in again to a linked account, from the profile page. */
  profileLoginOtherAccount: operation<{
    profileLoginUser: AccountLink;
    profileLoginMainUser: AccountLink;
  }>({
    type: 'auth/profileLoginOtherAccount',
    leaves: () => true,
    apply: (_slice, { args }) => ({
      available: { profileLoginOtherAccountAvailable: true },
      data: args,
    }),
  }),

  /** Adds an account, from the profile page. */
  profileAddOtherAccount: operation<{ profileAddMainUser: AccountLink }>({
    type: 'auth/profileAddOtherAccount',
    leaves: () => true,
    apply: (_slice, { args }) => ({
      available: { profileAddOtherAccountAvailable: true },
      data: args,
    }),
  }),

  addOriginAccount: operation<{ addUser: AccountLink }>({
    type: 'auth/addOriginAccount',
    apply: (_slice, { args: { addUser } }) => ({ data: { connectedUsers: [addUser] } }),
  }),

  /** Remembers the account for the change of account. */
  changeAccount: operation<{ member: KnownAccount }>({
    type: 'auth/changeAccount',
    apply({ data }, { args: { member } }) {
      const { id, idstore, email, registrationnum, fullname, username, avatar } = member;
      if (data.accounts.some((known) => known.id === id)) return {};
      const account = { id, idstore, email, registrationnum, fullname, username, avatar };
      return { data: { accounts: [account, ...data.accounts] } };
    },
  }),

  /** Leaves the signed-in app for the sign-in steps, or comes back from them. */
  disableChangeAccount: operation<LeaveArgs>({
    type: 'auth/disableChangeAccount',
    leaves: () => true,
    apply: (_slice, { args }) => ({
      data: {
        isAuthenticated: args.isAuthenticated ?? false,
        fromChangeAccount: args.fromchangeAccount ?? false,
        fromDisconnect: args.fromdisconnect ?? false,
        changeAccountEmail: args.email ?? null,
        changeAccountRegistrationNum: args.registrationnum ?? null,
      },
    }),
  }),
};
