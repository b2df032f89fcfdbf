import type { LaunchAnswer } from '@/records/launch';
import type { LookupAnswer, RawLookup } from '@/records/lookup';
import type { ProfileAnswer } from '@/records/profile';
import { REFUSED, toFailure } from '@/services/failure';
import { operations, type RunContext } from '@/state/framework/operation';
import {
  type AccountChange,
  type AccountLink,
  type AuthData,
  initialLaunch,
  type KnownAccount,
  type LaunchData,
  type Returning,
} from './data';
import { deviceFacts } from './deviceFacts';
import { afterLaunch } from './launch';
import { mergedLaunch } from './launchMerge';
import { loadedProfile } from './profile';
import { noPendingSignIn, withCompany, withLink, withoutToken } from './signInUpdates';

const operation = operations<AuthData>();

export type Switching = Extract<AccountChange, { kind: 'switching' }>;
type From = { from: AccountLink };

/** All data that the app needs to open an account, requested with that account's token. */
interface Opened {
  profile: ProfileAnswer;
  launch: LaunchData;
  answer: LaunchAnswer;
}

/** Links the accounts on the server. The new one opens even if the server refuses. */
async function link({ post, slice }: RunContext<AuthData, Switching>, { account }: Switching) {
  const { autologin_hash, code_store } = account;
  // A password change may have replaced the open account's token since the sign-in began.
  const { authentification_token } = slice().data.currentMember ?? {};
  const body = { authentification_token, autologin_hash, code_store };
  await post(body, '/Member/addMemberGateway').catch((error) => {
    const { code = '' } = toFailure(error);
    if (![REFUSED, 'KO-AUTH'].includes(code)) throw error;
  });
}

async function companyOf(context: RunContext<AuthData, Switching>): Promise<RawLookup> {
  const { code_store } = context.args.account;
  const held = context.slice().data.lookup;
  // The sign-in steps have just looked up this company.
  if (held && held.store.code_store === code_store) return held;
  const body = { code_store, ...(await deviceFacts(context.storage)) };
  return (await context.post<LookupAnswer>(body, '/Store/getV2')).response;
}

export const accountOperations = {
  /** Opens the sign-in steps to add another account. */
  profileAddOtherAccount: operation<From>({
    type: 'auth/profileAddOtherAccount',
    apply: (_slice, { args: { from } }) => ({
      data: { ...noPendingSignIn, accountChange: { kind: 'adding', from } },
    }),
  }),

  /** Opens the sign-in steps for a linked account that needs its password again. */
  profileLoginOtherAccount: operation<From & { account: AccountLink }>({
    type: 'auth/profileLoginOtherAccount',
    apply: (_slice, { args }) => ({
      data: { ...noPendingSignIn, accountChange: { kind: 'renewing', ...args } },
    }),
  }),

  /** Starts the switch to a linked account. The loading screen then sends `openAccount`. */
  loginOtherAccount: operation<From & { account: AccountLink }>({
    type: 'auth/loginOtherAccount',
    apply: (_slice, { args }) => ({
      data: { ...noPendingSignIn, accountChange: { kind: 'switching', ...args } },
    }),
  }),

  /** Loads all data of another account before it opens. */
  openAccount: operation<Switching, Opened>({
    type: 'auth/openAccount',
    // A retry must not join an attempt that was given up.
    repeats: true,
    isLarge: true,
    // The answer to the link request isn't used.
    mayBeEmpty: true,
    async run(context) {
      const { args, post, storage } = context;
      const { user_id: idmember, autologin_hash: authentification_token } = args.account;
      if (args.isNew) await link(context, args);
      const company = await companyOf(context);
      // Await this before the requests: one that fails during an `await` would be an unhandled
      // rejection.
      const facts = await deviceFacts(storage);
      const [profile, answer] = await Promise.all([
        post<ProfileAnswer>({ authentification_token, idmember }, '/Member/profile'),
        post<LaunchAnswer>({ authentification_token, ...facts }, '/Home/launchV2'),
      ]);
      const launch = mergedLaunch(withCompany(initialLaunch, company), answer);
      return { profile, launch, answer };
    },
    apply({ data }, { args: { account }, data: { profile, launch, answer } }) {
      const { gateways: _listed, ...member } = profile.response.member;
      const { notification, notifications } = answer.member_key_points;
      const known = data.connectedUsers.find(({ user_id }) => user_id === account.user_id);
      return {
        data: {
          ...noPendingSignIn,
          ...loadedProfile(data, profile),
          currentMember: { ...member, authentification_token: account.autologin_hash },
          isAuthenticated: true,
          firstConnect: false,
          hasChosenLanguage: known?.hasChosenLanguage ?? false,
          launch,
          clean_cache_changed: true,
          notifications: notification,
          notificationsCount: notifications,
          connectedUsers: withLink(data.connectedUsers, { ...account, connected: true }),
        },
      };
    },
    after: ({ data: { answer } }, around) => afterLaunch({ answer, isFull: true }, around),
  }),

  /** Returns to the open account. `refused`: the other one, if the server refused its token. */
  endAccountChange: operation<{ refused?: AccountLink } | undefined>({
    type: 'auth/endAccountChange',
    leaves: 'signIn',
    apply: ({ data }, { args }) => ({
      data: {
        ...noPendingSignIn,
        ...(args?.refused && {
          connectedUsers: withoutToken(
            withLink(data.connectedUsers, args.refused),
            args.refused.user_id,
          ),
        }),
      },
    }),
  }),

  deleteOtherAccount: operation<{ idmember: number }>({
    type: 'auth/deleteOtherAccount',
    route: '/Member/deleteMemberGateway',
    changes: true,
    mayBeEmpty: true,
    apply: ({ data }, { args }) => ({
      data: {
        connectedUsers: data.connectedUsers.filter(({ user_id }) => user_id !== args.idmember),
        gateways: data.gateways.filter(({ idmember }) => idmember !== args.idmember),
      },
    }),
  }),

  /** Starts the list of linked accounts with this one. */
  addOriginAccount: operation<{ addUser: AccountLink }>({
    type: 'auth/addOriginAccount',
    apply: (_slice, { args: { addUser } }) => ({ data: { connectedUsers: [addUser] } }),
  }),

  /** Puts the account, as it is now, on top of the list under "Switch accounts". */
  changeAccount: operation<{ member: KnownAccount }>({
    type: 'auth/changeAccount',
    apply({ data }, { args: { member } }) {
      const { id, idstore, email, registrationnum, fullname, username, avatar } = member;
      const account = { id, idstore, email, registrationnum, fullname, username, avatar };
      const others = data.accounts.filter((known) => known.id !== id);
      return { data: { accounts: [account, ...others] } };
    },
  }),

  /** Leaves the signed-in app for the log-in step. */
  disableChangeAccount: operation<Returning>({
    type: 'auth/disableChangeAccount',
    leaves: 'app',
    apply: ({ data }, { args: returning }) => ({
      data: {
        returning,
        wantsSignIn: returning.after === 'choice',
        newcomer: null,
        isAuthenticated: data.isAuthenticated && returning.after !== 'refusal',
      },
    }),
  }),

  /** Gives up the sign-in. An account that is still open shows again. */
  endSignIn: operation({
    type: 'auth/endSignIn',
    leaves: 'signIn',
    apply: () => ({ data: { returning: null, newcomer: null } }),
  }),
};

/** The account that opens after a log-out: the one opened last of the others signed in. */
export function nextAccount({ connectedUsers, currentMember }: AuthData): AccountLink | undefined {
  return connectedUsers.findLast(
    ({ user_id, connected }) => connected && user_id !== currentMember?.idmember,
  );
}
