import type { ProfileMode } from '@/constants/enums';
import type { DeleteRequestAnswer, MemberUpdateAnswer } from '@/records/account';
import type { DocumentationAnswer } from '@/records/documents';
import type { NotificationPreference } from '@/records/launch';
import type { Newsletters } from '@/records/member';
import type { PosAnswer } from '@/records/pos';
import type { ProfileAnswer } from '@/records/profile';
import type { OnOff } from '@/records/values';
import { type Changes, operations } from '@/state/framework/operation';
import type { AuthData, SignedInMember } from './data';
import { promoteLinked, renewToken } from './links';
import { pictureOf } from './picture';

const operation = operations<AuthData>();

export interface ProfileArgs {
  idmember: number;
  /** The token of a linked account that takes over. */
  userToken?: string;
  isFromAddOtherAccount?: boolean;
}

interface LoadedProfile {
  answer: ProfileAnswer;
  /** Only when the token came with the request: the member that it belongs to takes over. */
  userToken?: string;
}

function loaded(data: AuthData, { answer, userToken }: LoadedProfile): Partial<AuthData> {
  const { member } = answer.response;
  const { gateways, ...rest } = member;
  const takesOver = userToken !== undefined;
  return {
    profile: answer,
    gateways: gateways ?? (data.gatewaysOwner === member.idmember ? data.gateways : []),
    gatewaysOwner: member.idmember,
    currentMember: takesOver ? { ...rest, authentification_token: userToken } : data.currentMember,
  };
}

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
  language?: string;
  phone?: string;
  others_store_pos?: number[];
  sponsor_code?: string;
};

const PREFERENCES: readonly NotificationPreference[] = [
  'notif_lesson_new',
  'notif_product_new',
  'notif_battle',
  'notif_battle_result',
  'notif_live_comming',
  'notif_live',
  'notif_trophy',
  'notif_trainer_quiz',
  'notif_challenge_month',
  'notif_challenge_pos',
  'notif_challenge_day',
];

const PASSWORD_LENGTH = 6;

/** The fields in the order in which the server expects them. */
function updateBody(update: MemberUpdate) {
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
    // A subscription that waits for its confirmation stays as it is.
    newsletters: newsletters && newsletters !== 'waiting' ? newsletters : undefined,
    ...Object.fromEntries(PREFERENCES.map((name) => [name, update[name]])),
    type: update.type,
    locale: update.language,
    phone: update.phone || '',
    others_store_pos: update.others_store_pos?.length ? update.others_store_pos : '',
    sponsor_code: update.sponsor_code || undefined,
  };
}

/** The account is as good as updated: the server only dislikes how the phone number is written. */
const PHONE_FORMAT = 'KO-FORMAT-PHONE';

function updated(data: AuthData, member: SignedInMember): Partial<AuthData> {
  const { authentification_token } = member;
  if (!authentification_token || !data.currentMember) return {};
  return {
    currentMember: { ...data.currentMember, authentification_token },
    ...renewToken(data, member),
  };
}

function documentOperation(type: string, key: 'rules' | 'faq' | 'document') {
  return operation<{ iddocumentation: number }, DocumentationAnswer>({
    type,
    route: '/Documentations/get',
    body: ({ iddocumentation }) => ({ iddocumentation }),
    apply: (_slice, { data }) => ({ data: { [key]: data } }),
    refuse: () => ({ data: { [key]: null } }),
  });
}

export const memberOperations = {
  getProfile: operation<ProfileArgs, LoadedProfile>({
    type: 'auth/get_profile',
    route: '/Member/profile',
    async run({ args, token, post, storage }) {
      const { idmember, isFromAddOtherAccount } = args;
      const userToken = isFromAddOtherAccount ? args.userToken : undefined;
      // From here on every request is made as the linked account.
      if (userToken) await storage.set('userToken', userToken);
      const authentification_token = userToken ?? (await token());
      const answer = (await post({ authentification_token, idmember })) as ProfileAnswer;
      return { answer, userToken };
    },
    apply: (slice, { data }) => (data ? { data: loaded(slice.data, data) } : {}),
  }),

  getCurrentPos: operation<{ idstore_pos: number; userToken?: string }, PosAnswer>({
    type: 'auth/get_current_pos',
    route: '/Pos/getV2',
    token: ({ userToken }) => userToken,
    body: ({ idstore_pos }) => ({ idstore_pos }),
    apply: (_slice, { data }) => ({ data: { currentPos: data } }),
    refuse: () => ({ data: { currentPos: null } }),
  }),

  patchMember: operation<MemberUpdate, MemberUpdateAnswer>({
    type: 'auth/patch_member',
    route: '/Member/updateV2',
    async run({ args, token, post, storage }) {
      const body = { authentification_token: await token(), ...updateBody(args) };
      const answer = (await post(body)) as MemberUpdateAnswer;
      // A new password brings a new token.
      const { authentification_token } = answer.response.member;
      if (body.password) await storage.set('userToken', authentification_token);
      return answer;
    },
    apply(slice, { data: answer }) {
      const member = answer?.response.member;
      if (!member) return {};
      const promoted = promoteLinked(slice, member);
      return {
        available: promoted.available,
        errors: { launch: null, getProfile: null },
        data: { isAuthenticated: true, ...updated(slice.data, member), ...promoted.data },
      };
    },
    refuse: (_slice, { message_app }): Changes<AuthData> =>
      message_app === PHONE_FORMAT
        ? { available: { patchMember: true }, data: { isAuthenticated: true } }
        : {},
  }),

  getRules: documentOperation('auth/get_rules', 'rules'),
  getFAQ: documentOperation('auth/get_faq', 'faq'),
  getDocument: documentOperation('auth/getDocument', 'document'),

  contact: operation<{ subject: string; message: string }>({
    type: 'auth/contact',
    route: '/Contact/send',
    body: ({ subject, message }) => ({ subject, message }),
  }),

  addMember: operation<{ login: string; message: string }>({
    type: 'auth/add_member',
    route: '/Contact/addMember',
    body: ({ login, message }) => ({ login, message }),
  }),

  removeMember: operation<{ idmember: number; message: string }>({
    type: 'auth/remove_member',
    route: '/Contact/deleteMember',
    body: ({ idmember, message }) => ({ idmember, message }),
  }),

  deleteRequestMember: operation<void, DeleteRequestAnswer>({
    type: 'auth/delete_request_member',
    route: '/Member/deleteRequest',
    apply({ data }, { data: answer }) {
      if (!data.profile) return {};
      const { response } = data.profile;
      const { request_delete, request_delete_expired, member_delete } = answer?.response ?? {};
      const member = {
        ...response.member,
        request_delete: request_delete || null,
        request_delete_expired: request_delete_expired || null,
        member_delete: member_delete || null,
      };
      return { data: { profile: { ...data.profile, response: { ...response, member } } } };
    },
  }),

  requestNewsletter: operation({
    type: 'Member/requestNewsletter',
    route: '/Member/requestNewsletter',
  }),
};
