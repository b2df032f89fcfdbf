import type { DeleteRequestAnswer } from '@/records/account';
import type { PosAnswer } from '@/records/pos';
import type { ProfileAnswer } from '@/records/profile';
import { operations } from '@/state/framework/operation';
import { postAsMember } from './asMember';
import type { AuthData } from './data';

interface ProfileArgs {
  idmember: number;
  /** The token of a linked account, which takes over with it. */
  userToken?: string;
}

function loaded(data: AuthData, answer: ProfileAnswer, userToken?: string): Partial<AuthData> {
  const { gateways, ...member } = answer.response.member;
  return {
    profile: answer,
    gateways: gateways ?? (data.gatewaysOwner === member.idmember ? data.gateways : []),
    gatewaysOwner: member.idmember,
    currentMember: userToken
      ? { ...member, authentification_token: userToken }
      : data.currentMember,
  };
}

const operation = operations<AuthData>();

export const profileOperations = {
  getProfile: operation<ProfileArgs, ProfileAnswer>({
    type: 'auth/get_profile',
    route: '/Member/profile',
    async run(steps) {
      const { idmember, userToken } = steps.args;
      // From here on every request is made as the linked account.
      if (userToken) await steps.storage.set('userToken', userToken);
      return postAsMember(steps, { idmember });
    },
    apply: ({ data }, { data: answer, args }) => ({ data: loaded(data, answer, args.userToken) }),
  }),

  getCurrentPos: operation<{ idstore_pos: number }, PosAnswer>({
    type: 'auth/get_current_pos',
    route: '/Pos/getV2',
    body: ({ idstore_pos }) => ({ idstore_pos }),
    apply: (_slice, { data }) => ({ data: { currentPos: data } }),
    refuse: () => ({ data: { currentPos: null } }),
  }),

  /** Asks for the account to be deleted, or takes that back. */
  deleteRequestMember: operation<void, DeleteRequestAnswer>({
    type: 'auth/delete_request_member',
    route: '/Member/deleteRequest',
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
