import type {
  BattleAnswer,
  BattleCandidatesAnswer,
  BattleListAnswer,
  BattleResultAnswer,
  RawBattle,
} from '@/records/battle';
import type { RawMember } from '@/records/member';
import type { RawInAppNotification } from '@/records/notification';
import type { Given } from '@/records/question';
import { list } from '@/records/values';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

const LISTS = ['all', 'won', 'lost', 'finish', 'waiting'] as const;
export type BattleListKind = (typeof LISTS)[number];

interface BattleList {
  battles: RawBattle[];
  /** Who asked: the battles name the others alone. */
  member: RawMember | null;
  total: number;
  offset: number;
  limit: number | null;
}

/** By question. */
type BattleAnswers = Readonly<Record<number, Given>>;

interface Unsent {
  idbattle: number;
  answers: BattleAnswers;
}

/** A cache of the server's battles, but for the answers. */
interface BattleData {
  /** The Battles tab was opened: what waits there is announced no more. */
  removeNotification: boolean;
  notifications: RawInAppNotification[] | null;
  battles: Record<BattleListKind, BattleList>;
  /** Of battles played to their end, until they have arrived: the device holds the only copy. */
  unsent: readonly Unsent[];
}

const emptyList: BattleList = { battles: [], member: null, total: 0, offset: 0, limit: null };
const emptyLists = Object.fromEntries(LISTS.map((kind) => [kind, emptyList]));

const initial: BattleData = {
  removeNotification: false,
  notifications: null,
  battles: emptyLists as BattleData['battles'],
  unsent: [],
};

interface ListArgs {
  type: BattleListKind;
  limit?: number;
  offset?: number;
  idnotification?: number;
}

interface OpponentArgs {
  /** Shops, colleagues of one shop, or all colleagues. */
  type: 'pos' | 'team' | 'all';
  search?: string;
  /** Chosen already: they stay in the list. */
  opponents?: readonly number[];
  idstore_pos?: number | undefined;
  offset?: number;
  limit?: number;
}

/** The tab bar counts the waiting ones, so they come all at once. */
const WAITING_LIMIT = 100;

/** Once a battle is played or over, the member is not asked to play it any more. */
function withoutPlayed({ battles, unsent }: BattleData, { idbattle, status }: RawBattle) {
  if (status === 'waiting') return {};
  const { waiting } = battles;
  const isOther = (held: { idbattle: number }) => held.idbattle !== idbattle;
  return {
    data: {
      battles: { ...battles, waiting: { ...waiting, battles: waiting.battles.filter(isOther) } },
      unsent: unsent.filter(isOther),
    },
  };
}

interface NewBattle {
  /** Members, or one shop. */
  opponents: readonly number[];
  type: RawBattle['type'];
}

function isAgainst(battle: RawBattle, { opponents, type }: NewBattle) {
  const ids =
    type === 'pos'
      ? [list(battle.poss)[0]?.idstore_pos]
      : list(battle.members).map(({ idmember }) => idmember);
  const isChosen = (id: number | undefined) => id !== undefined && opponents.includes(id);
  return battle.type === type && ids.length === opponents.length && ids.every(isChosen);
}

const operation = operations<BattleData>();

export const battle = createDomain(
  {
    data: initial,
    outlives: ({ unsent }, isSamePerson) => (isSamePerson ? { unsent } : {}),
    message: (text) => `battle-${text}`.toLowerCase(),
  },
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
      apply({ data }, { data: answer, args }) {
        // Further pages belong to the screen that shows them.
        if (args.offset) return {};
        const { battles, member, total, offset, limit } = answer.response;
        return {
          data: {
            notifications: answer.member_key_points?.notification ?? null,
            battles: {
              ...data.battles,
              [args.type]: { battles: list(battles), member, total, offset, limit },
            },
          },
        };
      },
      refuse: () => ({ data: { notifications: null } }),
    }),

    /** The time that the member takes to answer begins. */
    getBattle: operation<{ idbattle: number; idnotification?: number | undefined }, BattleAnswer>({
      type: 'battle/get',
      route: '/Battles/getV2',
      apply: ({ data }, { data: answer }) => withoutPlayed(data, answer.response.battle),
    }),

    getOpponents: operation<OpponentArgs, BattleCandidatesAnswer>({
      type: 'battle/get_opponents',
      route: '/Battles/build',
    }),

    getRandomOpponent: operation<
      { type: 'pos' | 'members'; count?: number },
      Partial<BattleCandidatesAnswer>
    >({
      type: 'battle/random_opponent',
      route: '/Battles/randomOpponents',
      mayBeEmpty: true,
    }),

    createBattle: operation<NewBattle, BattleAnswer>({
      type: 'battle/create',
      route: '/Battles/create',
      changes: true,
      /** One whose answer got lost waits to be played: it is opened, and not made twice. */
      async run({ args, token, post, slice }) {
        const identity = { authentification_token: await token() };
        if (slice().errors.createBattle) {
          const wanted = { ...identity, type: 'waiting', limit: WAITING_LIMIT };
          const { response } = await post<BattleListAnswer>(wanted, '/Battles/getListV2');
          const made = list(response.battles).find(
            (battle) => battle.idmember === response.member?.idmember && isAgainst(battle, args),
          );
          if (made) return post({ ...identity, idbattle: made.idbattle }, '/Battles/getV2');
        }
        return post({ ...identity, ...args });
      },
    }),

    submitBattle: operation<{ idbattle: number; answers: BattleAnswers }, BattleResultAnswer>({
      type: 'battle/submit',
      route: '/Battles/submit',
      changes: true,
      apply: ({ data }, { data: answer }) => withoutPlayed(data, answer.response.battle),
    }),

    removeNotification: operation<void>({
      type: 'battle/notification',
      apply: () => ({ data: { removeNotification: true } }),
    }),

    keepAnswers: operation<Unsent>({
      type: 'battle/keep',
      apply: ({ data }, { args }) => ({
        data: { unsent: [...data.unsent.filter((kept) => kept.idbattle !== args.idbattle), args] },
      }),
    }),
  },
);
