import type { DeleteRequestAnswer } from '@/records/account';
import type { LaunchAnswer } from '@/records/launch';
import { userGenerator } from '@/records/member';
import type { PosAnswer } from '@/records/pos';
import type { ProfileAnswer } from '@/records/profile';
import { list } from '@/records/values';
import { operations } from '@/state/framework/operation';
import { isSame } from '@/utils/isSame';
import type { AuthData } from './data';

/**
 * Stores a profile. If the answer has no `gateways`, the member's known ones stay. Also updates the
 * signed-in member's details, which may have changed on another device or at the company.
 */
export function loadedProfile(data: AuthData, answer: ProfileAnswer): Partial<AuthData> {
  const { gateways, authentification_token: _, ...member } = answer.response.member;
  const { idmember } = member;
  const { currentMember } = data;
  return {
    profile: answer,
    currentMember:
      currentMember?.idmember === idmember ? { ...currentMember, ...member } : currentMember,
    gateways: gateways ? list(gateways) : data.gatewaysOwner === idmember ? data.gateways : [],
    gatewaysOwner: idmember,
  };
}

/**
 * Copies the member's latest points, level and rights from a launch into the profile, so that all
 * pages agree.
 */
export function withProgress(held: ProfileAnswer | null, answer: LaunchAnswer) {
  const { member_key_points: points, response } = answer;
  if (!held || !response.member || points?.xp === undefined) return held;
  const { xp, idmember_level } = { ...held.response.member, ...response.member.profile };
  const latest = {
    ...held,
    member_key_points: { ...held.member_key_points, ...points },
    response: { ...held.response, member: { ...held.response.member, xp, idmember_level } },
  };
  return isSame(held, latest) ? held : latest;
}

/** `isDeleting`: what the member sees now, and wants to change. */
type DeletionChange = { idmember: number; isDeleting: boolean };

const operation = operations<AuthData>();

export const profileOperations = {
  getProfile: operation<{ idmember: number }, ProfileAnswer>({
    type: 'auth/get_profile',
    route: '/Member/profile',
    apply: ({ data }, { data: answer }) => ({ data: loadedProfile(data, answer) }),
  }),

  getCurrentPos: operation<{ idstore_pos: number }, PosAnswer>({
    type: 'auth/get_current_pos',
    route: '/Pos/getV2',
    apply: (_slice, { data }) => ({ data: { currentPos: data } }),
    refuse: () => ({ data: { currentPos: null } }),
  }),

  /**
   * Requests the account's deletion or cancels it: the same request toggles both. An earlier one
   * may have succeeded without an answer, and a second one would undo it. So this first checks the
   * account, and sends nothing if it has already changed.
   */
  deleteRequestMember: operation<DeletionChange, DeleteRequestAnswer>({
    type: 'auth/delete_request_member',
    route: '/Member/deleteRequest',
    changes: true,
    async run({ args: { idmember, isDeleting }, token, post }) {
      const identity = { authentification_token: await token() };
      const { response } = await post<ProfileAnswer>({ ...identity, idmember }, '/Member/profile');
      const isUnchanged = userGenerator(response.member).is_already_deleting === isDeleting;
      return isUnchanged ? post(identity) : { response: response.member };
    },
    apply({ data: { profile } }, { data: { response } }) {
      if (!profile) return {};
      const member = {
        ...profile.response.member,
        request_delete: response.request_delete || null,
        request_delete_expired: response.request_delete_expired || null,
        member_delete: response.member_delete || null,
      };
      return { data: { profile: { ...profile, response: { ...profile.response, member } } } };
    },
  }),
};
