import { ENV } from '@/constants/env';
import type { LoginAnswer } from '@/records/account';
import type { Answer } from '@/records/answer';
import type { CityListAnswer, RawCity } from '@/records/city';
import { documentsGenerator } from '@/records/documents';
import { jobsGenerator } from '@/records/job';
import { languageSettingsGenerator } from '@/records/language';
import type { LookupAnswer, RawLookup } from '@/records/lookup';
import type { Newsletters } from '@/records/member';
import type { RawPos } from '@/records/pos';
import { settingsGenerator } from '@/records/settings/storeSettings';
import { RequestFailure } from '@/services/failure';
import { type Changes, operations, type SliceOf, type Steps } from '@/state/framework/operation';
import type { AuthData, CityChoice, LaunchData, SignedInMember } from './data';
import { deviceFacts } from './deviceFacts';
import { promoteLinked, renewToken } from './links';
import { pictureOf } from './picture';

const operation = operations<AuthData>();

/** Afterwards the sign-in steps tell the member to look at the connection. */
const timeout = 20_000;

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

export interface LookupArgs {
  code_store: string;
  code_language?: string;
  /** Asked by the loader of a linked account. */
  isFromAddOtherAccount?: boolean;
  /** Asked before signing in again to a linked account. */
  isFromProfileLogin?: boolean;
}

export interface LoginArgs {
  email: string;
  password: string;
  idstore?: number;
  fromRegistration?: boolean;
}

export interface SignedIn {
  member: SignedInMember;
  isAuthenticated: boolean;
  firstConnect: boolean;
}

/**
 * Who signed in, and whether they may enter: a member whom the company registered (`mustComplete`)
 * first completes the account. The token is on the device before anybody learns of it.
 */
async function signIn<Args>(
  { post, storage, getState }: Steps<Args>,
  body: Record<string, unknown>,
  { mustComplete, fromRegistration }: { mustComplete: string[]; fromRegistration?: boolean },
): Promise<SignedIn> {
  const { member, first_login } = ((await post(body)) as LoginAnswer).response;
  const { available, data } = (getState() as { auth: SliceOf<AuthData> }).auth;
  // Signing in again to a linked account: anybody else is as wrong as a wrong password.
  if (available.isFromProfileLoginGetStore && data.profileLoginUser?.user_id !== member.idmember) {
    throw new RequestFailure({ code: 'KO', message: 'Another member signed in' });
  }
  await storage.set('userToken', member.authentification_token);
  const completes = first_login && !fromRegistration && mustComplete.includes(member.create_type);
  return {
    member,
    isAuthenticated: !completes,
    firstConnect: first_login || Boolean(fromRegistration),
  };
}

function signedIn(slice: SliceOf<AuthData>, { member, ...entry }: SignedIn): Changes<AuthData> {
  const { data } = slice;
  const promoted = entry.isAuthenticated ? promoteLinked(slice, member) : {};
  return {
    available: promoted.available,
    errors: { launch: null, getProfile: null },
    data: {
      ...entry,
      currentMember: member,
      accounts: data.accounts.filter(({ id }) => id !== member.idmember),
      ...renewToken(data, member),
      ...promoted.data,
    },
  };
}

/** "PARIS (75011)", each once, in the order of the alphabet. */
export function citiesOf(answer: CityListAnswer | null): CityChoice[] {
  const cities = (answer?.response ?? []).filter((city: RawCity) => typeof city.city === 'string');
  const labelled = cities.map((city) => [
    `${city.city.trim().toUpperCase()} (${city.zipcode})`,
    city,
  ]) as [string, RawCity][];
  return [...new Map(labelled)]
    .map(([label, city]) => ({ ...city, label, value: city.city }))
    .sort((a, b) => a.label.localeCompare(b.label));
}

export interface RegisterArgs {
  picture?: string | null;
  username: string;
  firstname: string;
  lastname: string;
  language?: string;
  newsletters: Newsletters;
  idjob_store?: number;
  idstore_pos?: number;
  password: string;
  email: string;
  sponsor_code?: string;
  phone?: string;
  others_store_pos?: number[];
}

export const signInOperations = {
  getStore: operation<LookupArgs, RawLookup>({
    type: 'auth/get_store',
    route: '/Store/getV2',
    timeout,
    carries: ['isFromProfileLogin'],
    async run({ args, post, storage }) {
      const { code_store, code_language } = args;
      const body = { code_store, code_language, ...(await deviceFacts(storage)) };
      return ((await post(body)) as LookupAnswer).response;
    },
    apply: ({ data }, { data: lookup, args }) =>
      lookup
        ? {
            available: { isFromProfileLoginGetStore: Boolean(args.isFromProfileLogin) },
            data: { launch: launchOf(data.launch, lookup), poss: [], cities: [] },
          }
        : {},
    after: ({ data }, { storage }) =>
      data && storage.set('@loginType', data.code_store?.login ?? ''),
  }),

  login: operation<LoginArgs, SignedIn>({
    type: 'auth/login',
    route: '/Members/loginV2',
    timeout,
    run(steps) {
      const { email, password, idstore, fromRegistration } = steps.args;
      const rules = { mustComplete: ['auto'], fromRegistration };
      return signIn(steps, { email, password, idstore }, rules);
    },
    apply: (slice, { data }) => (data ? signedIn(slice, data) : {}),
  }),

  loginSSO: operation<{ authorization_code: string; code_store: string }, SignedIn>({
    type: 'auth/loginSSO',
    route: '/Members/loginSSO',
    timeout,
    entry: 'login',
    run(steps) {
      const { authorization_code, code_store } = steps.args;
      return signIn(steps, { authorization_code, code_store }, { mustComplete: ['auto', 'sso'] });
    },
    apply: (slice, { data }) => (data ? signedIn(slice, data) : {}),
  }),

  register: operation<RegisterArgs, SignedIn>({
    type: 'auth/register',
    route: '/Members/registerV2',
    async run({ args, post, storage, dispatch }) {
      const answer = (await post({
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
      })) as LoginAnswer;
      const { member, first_login } = answer.response;
      await storage.set('userToken', member.authentification_token);
      // The server counts a member as arrived from their first log-in on.
      const { email, password } = args;
      const payload = { email, password, idstore: member.idstore, fromRegistration: true };
      dispatch({ type: `${ENV.PROJECT_NAME}.auth/login`, payload });
      return { member, isAuthenticated: true, firstConnect: first_login };
    },
    apply: (slice, { data }) => (data ? signedIn(slice, data) : {}),
  }),

  getPassword: operation<{ email: string; code_store: string }>({
    type: 'auth/get_password',
    route: '/Members/lostPassword',
    timeout,
    token: 'none',
    body: ({ email, code_store }) => ({ email, code_store }),
  }),

  checkEmail: operation<{ email: string; code_store: string }>({
    type: 'auth/check_email',
    route: '/Members/checkEmail',
    timeout,
    token: 'none',
    body: ({ email, code_store }) => ({ email, code_store }),
  }),

  checkUsername: operation<{ username: string; code_store: string }>({
    type: 'auth/check_username',
    route: '/Members/checkUsername',
    timeout,
    token: 'none',
    body: ({ username, code_store }) => ({ username, code_store }),
  }),

  checkSponsorCode: operation<{ sponsor_code: string; code_store: string }>({
    type: 'auth/check_sponsorcode',
    route: '/Members/checkSponsorCode',
    timeout,
    token: 'none',
    body: ({ sponsor_code, code_store }) => ({ sponsor_code, code_store }),
  }),

  getPosList: operation<PosSearch, Answer<RawPos[]>>({
    type: 'auth/get_pos_list',
    route: '/Pos/getList',
    timeout,
    token: 'none',
    body: ({ code_store, city, zipcode, limit, code_language, pos }) => ({
      code_store,
      city,
      zipcode,
      limit,
      code_language,
      pos,
    }),
    apply: (_slice, { data }) => ({ data: { poss: data?.response ?? [] } }),
  }),

  getCitiesList: operation<CitySearch, CityListAnswer>({
    type: 'auth/get_cities_list',
    route: '/Pos/getListCities',
    timeout,
    token: 'none',
    body: ({ code_store, city, zipcode }) => ({ code_store, city, zipcode }),
    apply: (_slice, { data }) => ({ data: { cities: citiesOf(data) } }),
    refuse: () => ({ data: { cities: [] } }),
  }),

  addPos: operation<CompanyRequest>({
    type: 'auth/add_pos',
    route: '/Contact/addPos',
    timeout,
    token: 'none',
    body: ({ code_store, firstname, lastname, email, pos, zipcode, message }) => ({
      code_store,
      firstname,
      lastname,
      email,
      pos,
      zipcode,
      message,
    }),
  }),
};

export interface CitySearch {
  code_store: string;
  city?: string;
  zipcode?: string;
}

export interface PosSearch extends CitySearch {
  pos?: string;
  limit?: number;
  code_language?: string;
}

export interface CompanyRequest {
  code_store?: string;
  firstname: string;
  lastname: string;
  email: string;
  pos: string;
  zipcode: string;
  message?: string;
}
