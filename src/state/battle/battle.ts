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
  /** The member who asked: the battles only name the opponents. */
  member: RawMember | null;
  total: number;
  offset: number;
  limit: number | null;
}

/** Answers by question id. */
type BattleAnswers = Readonly<Record<number, Given>>;

interface Unsent {
  idbattle: number;
  answers: BattleAnswers;
}

/** A cache of the server's battles, except for the unsent answers. */
interface BattleData {
  /** The Battles tab was opened: `BottomNav` no longer shows its number. */
  removeNotification: boolean;
  notifications: RawInAppNotification[] | null;
  battles: Record<BattleListKind, BattleList>;
  /** Answers of finished battles that the server doesn't have yet. The device has the only copy. */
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
  /** Opponents already chosen: the server keeps them in the list. */
  opponents?: readonly number[];
  idstore_pos?: number | undefined;
  offset?: number;
  limit?: number;
}

/** The tab bar counts the waiting battles: request them all at once. */
const WAITING_LIMIT = 100;

/** Removes a battle that is played or over from the waiting and the unsent ones. */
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
  /** Ids of members, or of one shop. */
  opponents: readonly number[];
  type: RawBattle['type'];
}

function isSameBattle(battle: RawBattle, { opponents, type }: NewBattle) {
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
        // Only store the first page: the screen keeps the others.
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

    /** Loads a battle. The member's time to answer starts now. */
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
      /**
       * After a try without an answer, opens the battle that it created instead of a second one.
       */
      async run({ args, token, post, slice }) {
        const identity = { authentification_token: await token() };
        if (slice().errors.createBattle) {
          const wanted = { ...identity, type: 'waiting', limit: WAITING_LIMIT };
          const { response } = await post<BattleListAnswer>(wanted, '/Battles/getListV2');
          const made = list(response.battles).find(
            (battle) => battle.idmember === response.member?.idmember && isSameBattle(battle, args),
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
      // Save at once: the app may be closed at any moment.
      after: (_kept, { save }) => save(),
    }),
  },
);
