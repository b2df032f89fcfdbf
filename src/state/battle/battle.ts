import type { BattleAnswer, BattleListAnswer, RawBattle } from '@/records/battle';
import type { RawMember } from '@/records/member';
import type { RawInAppNotification } from '@/records/notification';
import { list } from '@/records/values';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

const LISTS = ['all', 'won', 'lost', 'finish', 'waiting'] as const;
export type BattleListKind = (typeof LISTS)[number];

export interface BattleList {
  battles: RawBattle[];
  /** Who asked: the battles name the others alone. */
  member: RawMember | null;
  total: number;
  offset: number;
  limit: number | null;
}

/** A cache of the server's battles. */
interface BattleData {
  notifications: RawInAppNotification[] | null;
  battles: Record<BattleListKind, BattleList>;
}

const emptyList: BattleList = { battles: [], member: null, total: 0, offset: 0, limit: null };
const emptyLists = Object.fromEntries(LISTS.map((kind) => [kind, emptyList]));

const initial: BattleData = {
  notifications: null,
  battles: emptyLists as BattleData['battles'],
};

interface ListArgs {
  type: BattleListKind;
  limit?: number;
  offset?: number;
  idnotification?: number;
}

/** The tab bar counts the waiting ones, so they come all at once. */
const WAITING_LIMIT = 100;

const operation = operations<BattleData>();

export const battle = createDomain(
  { data: initial, message: (text) => `battle-${text}`.toLowerCase() },
  {
    getBattles: operation<ListArgs, BattleListAnswer>({
      type: 'battle/show',
      route: '/Battles/getListV2',
      body: ({ idnotification, offset, limit, type }) => ({
        idnotification,
        offset,
        limit: type === 'waiting' ? WAITING_LIMIT : limit,
        type,
      }),
      apply({ data }, { data: answer, args: { type } }) {
        const { battles, member, total, offset, limit } = answer.response;
        return {
          data: {
            notifications: answer.member_key_points?.notification ?? null,
            battles: {
              ...data.battles,
              [type]: { battles: list(battles), member, total, offset, limit },
            },
          },
        };
      },
      refuse: () => ({ data: { notifications: null } }),
    }),

    getBattle: operation<{ idbattle: number; idnotification?: number | undefined }, BattleAnswer>({
      type: 'battle/get',
      route: '/Battles/getV2',
    }),
  },
);
