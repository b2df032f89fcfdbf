import type { LoginAnswer } from '@/records/account';
import type { Newsletters } from '@/records/member';
import { REFUSED, RequestFailure } from '@/services/failure';
import { createAction } from '@/state/framework/createAction';
import {
  type Changes,
  operations,
  type RunContext,
  type SliceOf,
} from '@/state/framework/operation';
import type { AuthData, SignedInMember } from './data';
import { languageChanges } from './language';
import { pictureOf } from './picture';
import { completeSignIn, renewToken } from './signInUpdates';

interface LoginArgs {
  email: string;
  password: string;
  idstore?: number;
  fromRegistration?: boolean;
  /** The form has changed since the account was created: complete the account first. */
  completes?: boolean;
}

export interface RegisterArgs {
  picture?: string | null;
  username: string;
  firstname: string;
  lastname: string;
  language?: string | null;
  newsletters: Newsletters;
  idjob_store?: number;
  idstore_pos?: number;
  password: string;
  email: string;
  sponsor_code?: string;
  phone?: string;
  others_store_pos?: number[];
}

interface SignedIn {
  member: SignedInMember;
  /** False for a member who must complete the account first. */
  isAuthenticated: boolean;
  firstConnect: boolean;
}

/**
 * Signs in, and tells whether the member may enter. `mustComplete`: accounts of these types were
 * made by the company, and must be completed at the first log-in.
 */
async function signIn<Args>(
  { post, slice }: RunContext<AuthData, Args>,
  body: Record<string, unknown>,
  rules: Pick<LoginArgs, 'fromRegistration' | 'completes'> & { mustComplete: string[] },
): Promise<SignedIn> {
  const { member, first_login } = (await post<LoginAnswer>(body)).response;
  const { accountChange: change } = slice().data;
  // If a linked account signs in again, any other member counts as a wrong password.
  if (change?.kind === 'renewing' && change.account.user_id !== member.idmember) {
    throw new RequestFailure({ code: REFUSED, message: 'Another member signed in' });
  }
  const { mustComplete, fromRegistration } = rules;
  const completes =
    rules.completes ||
    (first_login && !fromRegistration && mustComplete.includes(member.create_type));
  return {
    member,
    isAuthenticated: !completes,
    firstConnect: first_login || Boolean(fromRegistration),
  };
}

function signedIn({ data }: SliceOf<AuthData>, answer: { data: SignedIn }): Changes<AuthData> {
  const { member, isAuthenticated, firstConnect } = answer.data;
  if (!isAuthenticated) return { data: { newcomer: member } };
  return {
    errors: { launch: null, getProfile: null },
    data: { ...renewToken(data, member), ...completeSignIn(data, member, firstConnect) },
  };
}

const operation = operations<AuthData>();

const login = operation<LoginArgs, SignedIn>({
  type: 'auth/login',
  route: '/Members/loginV2',
  latestOnly: true,
  run(context) {
    const { email, password, idstore, ...rules } = context.args;
    return signIn(context, { email, password, idstore }, { mustComplete: ['auto'], ...rules });
  },
  apply: signedIn,
});

/**
 * Logs in after a registration: the server only counts members from their first log-in. The member
 * is already in the app, so the answer only updates the token.
 */
const arrive = operation<Omit<LoginArgs, 'fromRegistration' | 'completes'>, LoginAnswer>({
  type: 'auth/arrive',
  route: '/Members/loginV2',
  token: 'none',
  apply: ({ data }, { data: { response } }) => ({ data: renewToken(data, response.member) }),
});

export const signInOperations = {
  login,

  /** Makes the store ignore the answer to a pending log-in or registration. */
  cancelLogin: operation({ type: 'auth/cancelLogin', leaves: 'signIn' }),

  arrive,

  loginSSO: operation<{ authorization_code: string; code_store: string }, SignedIn>({
    type: 'auth/loginSSO',
    route: '/Members/loginSSO',
    run(context) {
      const { authorization_code, code_store } = context.args;
      return signIn(context, { authorization_code, code_store }, { mustComplete: ['auto', 'sso'] });
    },
    apply: signedIn,
  }),

  register: operation<RegisterArgs, SignedIn>({
    type: 'auth/register',
    route: '/Members/registerV2',
    changes: true,
    async run({ args, post }) {
      const answer = await post<LoginAnswer>({
        picture: pictureOf(args.picture),
        username: args.username,
        firstname: args.firstname,
        lastname: args.lastname,
        terms_of_use: 'on',
        newsletters: args.newsletters,
        idjob_store: args.idjob_store,
        idstore_pos: args.idstore_pos,
        locale: args.language,
        email: args.email,
        password: args.password,
        sponsor_code: args.sponsor_code,
        phone: args.phone || '',
        others_store_pos: args.others_store_pos,
      });
      return { member: answer.response.member, isAuthenticated: true, firstConnect: true };
    },
    apply(slice, answer) {
      const { data, ...others } = signedIn(slice, answer);
      return { ...others, data: { ...data, ...languageChanges(slice.data, answer.args.language) } };
    },
    after({ args: { email, password }, data: { member } }, { slice, dispatch }) {
      // An account that is being added needs no log-in here: `openAccount` opens it.
      if (slice().data.accountChange) return;
      dispatch(createAction(arrive.type)({ email, password, idstore: member.idstore }));
    },
  }),
};
