import type { ProfileMode } from '@/constants/enums';
import type { MemberUpdateAnswer } from '@/records/account';
import { type LaunchAnswer, type NotificationPreference, PREFERENCES } from '@/records/launch';
import type { Newsletters } from '@/records/member';
import type { ProfileAnswer } from '@/records/profile';
import { list, type OnOff } from '@/records/values';
import { REFUSED, RequestFailure } from '@/services/failure';
import type { Body } from '@/services/wire';
import {
  type Changes,
  operations,
  type RunContext,
  type SliceOf,
} from '@/state/framework/operation';
import type { AuthData, SignedInMember } from './data';
import { deviceFacts } from './deviceFacts';
import { languageChanges } from './language';
import { pictureOf } from './picture';
import { completeSignIn, renewToken } from './signInUpdates';

export type MemberUpdate = Partial<Record<NotificationPreference, OnOff>> & {
  picture?: string | null;
  email?: string;
  password?: string;
  firstname?: string;
  lastname?: string;
  username?: string;
  idstore_pos?: number;
  idjob_store?: number;
  newsletters?: Newsletters | null;
  type?: ProfileMode;
  language?: string | null;
  phone?: string;
  others_store_pos?: number[];
  sponsor_code?: string;
  /** Completes the newcomer's account. Refused if there is no newcomer. */
  completes?: true;
};

/** The shortest password that the server accepts. */
export const PASSWORD_LENGTH = 6;

type Sent = Exclude<keyof MemberUpdate, NotificationPreference | 'language' | 'completes'>;

/** The fields in the order in which the server expects them. */
function updateBody(update: MemberUpdate): Record<Sent | 'lc2' | 'locale', unknown> {
  const { newsletters, password = '' } = update;
  return {
    picture: pictureOf(update.picture),
    email: update.email,
    password: password.length >= PASSWORD_LENGTH ? password : undefined,
    firstname: update.firstname,
    lastname: update.lastname,
    username: update.username,
    idstore_pos: update.idstore_pos,
    idjob_store: update.idjob_store,
    lc2: 'fr',
    // Don't change a subscription that is waiting for confirmation.
    newsletters: newsletters && newsletters !== 'waiting' ? newsletters : undefined,
    ...Object.fromEntries(PREFERENCES.map((name) => [name, update[name]])),
    type: update.type,
    locale: update.language || undefined,
    phone: update.phone || '',
    others_store_pos: update.others_store_pos?.length ? update.others_store_pos : '',
    sponsor_code: update.sponsor_code || undefined,
  };
}

/** The named fields, without undefined ones. */
function given<T extends object, Name extends keyof T>(source: T, names: readonly Name[]) {
  const entries = names.map((name) => [name, source[name]]);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined)) as {
    [Field in Name]-?: NonNullable<T[Field]>;
  };
}

const DETAILS = ['firstname', 'lastname', 'username', 'email', 'type', 'newsletters'] as const;

/**
 * Returns the unchanged values, as the server expects all of them. Requests them first: another
 * device may have changed the saved ones.
 */
async function repeatedValues(
  { args, post, slice, storage, hasLeft }: RunContext<AuthData, MemberUpdate>,
  identity: Body,
): Promise<MemberUpdate> {
  const { currentMember, launch } = slice().data;
  const facts = await deviceFacts(storage);
  const [profile, changes] = await Promise.all([
    post<ProfileAnswer>({ ...identity, idmember: currentMember?.idmember }, '/Member/profile'),
    post<LaunchAnswer>({ ...identity, ...facts, last_update: launch.timestamp }, '/Home/launchV2'),
  ]).catch((error) => {
    if (!hasLeft()) throw error;
    // The member has logged out meanwhile: still save their changes, with the values known.
    return [];
  });
  const member = { ...currentMember, ...profile?.response.member };
  const latest = { ...launch.member, ...changes?.response.member };
  const arePreferences = PREFERENCES.some((name) => args[name]);
  return {
    ...(arePreferences
      ? latest.notifications
      : given(member, [...DETAILS, 'idstore_pos', 'idjob_store'])),
    phone: latest.profile?.phone ?? '',
    others_store_pos: list(member.others_store_pos).map(({ idstore_pos }) => idstore_pos),
  };
}

/**
 * The member's changed details, as sent: the answer may format them differently from the profile.
 * Only the picture's address and the shops' names are taken from the answer.
 */
const detailsOf = (update: MemberUpdate, answered: SignedInMember) => ({
  ...given(update, DETAILS),
  ...given(answered, ['picture', 'others_store_pos']),
});

/** Stores the new token, or lets in a newcomer who has now completed the account. */
function updated(
  { data }: SliceOf<AuthData>,
  update: MemberUpdate,
  member: SignedInMember,
): Changes<AuthData> {
  const newcomer = update.completes && data.newcomer;
  if (!newcomer) return { data: renewToken(data, member) };
  const { authentification_token = newcomer.authentification_token } = member;
  const completed = { ...newcomer, ...detailsOf(update, member), authentification_token };
  return {
    errors: { launch: null, getProfile: null },
    data: completeSignIn(data, completed, true),
  };
}

/**
 * Stores accepted changes at once, so that all pages show them. Only the language waits for the next
 * launch, which brings the content in it.
 */
function takenOver(data: AuthData, update: MemberUpdate, answered: SignedInMember) {
  const { launch, profile, currentMember } = data;
  const details = detailsOf(update, answered);
  const held: Partial<AuthData> = {
    currentMember: currentMember && { ...currentMember, ...details },
  };
  const { member } = launch;
  if (member?.profile) {
    const { phone = member.profile.phone } = update;
    const notifications = { ...member.notifications, ...given(update, PREFERENCES) };
    held.launch = {
      ...launch,
      member: { ...member, profile: { ...member.profile, phone }, notifications },
    };
  }
  if (profile) {
    const own = { ...profile.response.member, ...details };
    held.profile = { ...profile, response: { ...profile.response, member: own } };
  }
  return held;
}

const operation = operations<AuthData>();

export const memberUpdateOperations = {
  /** Changes the member's own account, or completes one that the company has registered. */
  patchMember: operation<MemberUpdate, MemberUpdateAnswer>({
    type: 'auth/patch_member',
    route: '/Member/updateV2',
    changes: true,
    renews: true,
    async run(context) {
      const { args, token, post, slice } = context;
      const newcomer = args.completes && slice().data.newcomer;
      if (newcomer === null) {
        throw new RequestFailure({ code: REFUSED, message: 'Nobody is completing an account' });
      }
      const authentification_token = newcomer ? newcomer.authentification_token : await token();
      const identity = { authentification_token };
      const repeated = newcomer ? {} : await repeatedValues(context, identity);
      return post({ ...identity, ...updateBody({ ...repeated, ...args }) });
    },
    apply({ errors, data }, { args, data: answer }) {
      const { member } = answer.response;
      const held = args.completes ? {} : takenOver(data, args, member);
      const slice = { errors, data: { ...data, ...held } };
      const { data: changes, ...others } = updated(slice, args, member);
      return { ...others, data: { ...held, ...changes, ...languageChanges(data, args.language) } };
    },
    refuse(slice, { message_app, args }) {
      const newcomer = args.completes && slice.data.newcomer;
      // Treat this as success: the server only objects to the phone number's format.
      return message_app === 'KO-FORMAT-PHONE' && newcomer ? updated(slice, args, newcomer) : {};
    },
  }),
};
