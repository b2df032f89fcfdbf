import type { Answer } from '@/records/answer';
import type { RawMember } from '@/records/member';
import type { ProfileAnswer } from '@/records/profile';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';
import { type ChatData, chatOperations, noChat } from './chat';
import { type ManagerData, managerOperations } from './manager';

/** A cache of colleagues, and the member's chat with the assistant. */
interface MembersData extends ManagerData, ChatData {
  /** The colleague last loaded. */
  member: ProfileAnswer | null;
}

type MembersAnswer = Answer<{ members: RawMember[]; total: number }>;

const operation = operations<MembersData>();

export const members = createDomain(
  { data: { member: null, managerStat: null, ...noChat } as MembersData },
  {
    ...managerOperations,
    ...chatOperations,

    getMember: operation<{ idmember: number }, ProfileAnswer>({
      type: 'members/get_member',
      latestOnly: true,
      route: '/Member/profile',
      apply: (_slice, { data }) => ({ data: { member: data } }),
      refuse: () => ({ data: { member: null } }),
    }),

    /** Everybody in the company, page by page: see `usePages`. */
    getAll: operation<{ offset?: number; limit?: number }, MembersAnswer>({
      type: 'members/show',
      route: '/Members/getList',
    }),
  },
);
