import type { ManagerLike } from '@/records/keyPoints';
import type { ManagerStatsAnswer } from '@/records/managerStats';
import { operations, type SliceOf } from '@/state/framework/operation';

export interface ManagerData {
  /** The shop's last figures, shown while the latest are loading. */
  managerStat: ManagerStatsAnswer | null;
}

const operation = operations<ManagerData>();

/** Shows an accepted like at once, without waiting for new figures. */
function withLike({ data }: SliceOf<ManagerData>, idmember: number, like: ManagerLike | null) {
  const held = data.managerStat;
  if (!held) return {};
  const members = held.response.members.map((member) =>
    member.idmember === idmember ? { ...member, manager_like: like } : member,
  );
  return { data: { managerStat: { ...held, response: { ...held.response, members } } } };
}

/** A manager's requests about the team of the shop. */
export const managerOperations = {
  getManagerStat: operation<void, ManagerStatsAnswer>({
    type: 'manager/posStats',
    latestOnly: true,
    route: '/Manager/posStats',
    apply: (_slice, { data }) => ({ data: { managerStat: data } }),
    refuse: () => ({ data: { managerStat: null } }),
  }),

  addManagerLike: operation<{ idmember: number; type: ManagerLike }>({
    type: 'manager/addlike',
    route: '/Manager/addLike',
    changes: true,
    mayBeEmpty: true,
    apply: (slice, { args }) => withLike(slice, args.idmember, args.type),
  }),

  removeManagerLike: operation<{ idmember: number }>({
    type: 'manager/removelike',
    route: '/Manager/deleteLike',
    changes: true,
    mayBeEmpty: true,
    apply: (slice, { args }) => withLike(slice, args.idmember, null),
  }),
};
