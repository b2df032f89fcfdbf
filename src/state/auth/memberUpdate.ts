import type { ProfileMode } from '@/constants/enums';
import type { MemberUpdateAnswer } from '@/records/account';
import type { NotificationPreference } from '@/records/launch';
import type { Newsletters } from '@/records/member';
import type { OnOff } from '@/records/values';
import { type Changes, operations, type SliceOf } from '@/state/framework/operation';
import type { AuthData, SignedInMember } from './data';
import { promoteLinked, renewToken } from './links';
import { pictureOf } from './picture';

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

/** The account is complete, and the member may enter. */
function completed(slice: SliceOf<AuthData>, member: SignedInMember): Changes<AuthData> {
  const promoted = promoteLinked(slice, member);
  return {
    available: promoted.available,
    errors: { launch: null, getProfile: null },
    data: { isAuthenticated: true, ...renewToken(slice.data, member), ...promoted.data },
  };
}

const operation = operations<AuthData>();

export const memberUpdateOperations = {
  /** Changes the member's own account, or completes one that the company has registered. */
  patchMember: operation<MemberUpdate, MemberUpdateAnswer>({
    type: 'auth/patch_member',
    route: '/Member/updateV2',
    async run({ args, token, post, storage }) {
      const body = { authentification_token: await token(), ...updateBody(args) };
      const answer = await post<MemberUpdateAnswer>(body);
      // A new password brings a new token.
      const { authentification_token } = answer.response.member;
      if (body.password) await storage.set('userToken', authentification_token);
      return answer;
    },
    apply: (slice, { data }) => completed(slice, data.response.member),
    refuse(slice, { message_app }) {
      const { currentMember } = slice.data;
      // As good as done: the server only dislikes how the phone number is written.
      if (message_app !== 'KO-FORMAT-PHONE' || !currentMember) return {};
      const done = completed(slice, currentMember);
      return { ...done, available: { ...done.available, patchMember: true } };
    },
  }),
};
