import type { DeleteRequestAnswer } from '@/records/account';
import type { LaunchAnswer } from '@/records/launch';
import type { PosAnswer } from '@/records/pos';
import type { ProfileAnswer } from '@/records/profile';
import { operations } from '@/state/framework/operation';
import { postAsMember } from './asMember';
import type { AuthData } from './data';

/** An answer without linked accounts says nothing of them. */
export function loadedProfile(data: AuthData, answer: ProfileAnswer): Partial<AuthData> {
  const { gateways, idmember } = answer.response.member;
  return {
    profile: answer,
    gateways: gateways ?? (data.gatewaysOwner === idmember ? data.gateways : []),
    gatewaysOwner: idmember,
  };
}

/**
 * What the member has just won stands in the launch, which comes with every screen: the profile held
 * takes it over, so that all pages show one and the same progress.
 */
export function progressed(held: ProfileAnswer | null, answer: LaunchAnswer) {
  const { member_key_points: points, response } = answer;
  const isNews = response.member && points?.xp !== undefined;
  if (!held || !isNews || points.xp === held.member_key_points?.xp) return held;
  const { xp, idmember_level } = { ...held.response.member, ...response.member.profile };
  return {
    ...held,
    member_key_points: { ...held.member_key_points, ...points },
    response: { ...held.response, member: { ...held.response.member, xp, idmember_level } },
  };
}

const operation = operations<AuthData>();

export const profileOperations = {
  getProfile: operation<{ idmember: number }, ProfileAnswer>({
    type: 'auth/get_profile',
    route: '/Member/profile',
    run: (steps) => postAsMember(steps, steps.args),
    apply: ({ data }, { data: answer }) => ({ data: loadedProfile(data, answer) }),
  }),

  getCurrentPos: operation<{ idstore_pos: number }, PosAnswer>({
    type: 'auth/get_current_pos',
    route: '/Pos/getV2',
    apply: (_slice, { data }) => ({ data: { currentPos: data } }),
    refuse: () => ({ data: { currentPos: null } }),
  }),

  /** Asks for the account to be deleted, or takes that back. */
  deleteRequestMember: operation<void, DeleteRequestAnswer>({
    type: 'auth/delete_request_member',
    route: '/Member/deleteRequest',
    changes: true,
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
