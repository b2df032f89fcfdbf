import type { ChallengeDayAnswer, ChallengeDayPlayAnswer } from '@/records/challengeDay';
import type {
  AllTeamChallengesAnswer,
  ChallengeBuildAnswer,
  ChallengeImagesAnswer,
  RawChallengeBuild,
  RawChallengeImage,
  RawTeamChallenge,
  TeamChallengeAnswer,
  TeamChallengeListAnswer,
} from '@/records/teamChallenge';
import { list, textOf } from '@/records/values';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

/** Data for a new challenge, which the challenges page loads before a manager opens the steps. */
interface ChallengesData {
  goals: RawChallengeBuild['achievements'] | null;
  images: RawChallengeImage[] | null;
  /** Number of challenges created since the app started. A change reloads the lists. */
  creations?: number;
}

/** The topic of a new challenge. */
export interface Choices {
  idachievement?: number;
  idcategory_store?: number[];
  idbrand?: number[];
}

export interface NewChallenge extends Choices {
  idachievement: number;
  idlesson: number[];
  idmember: number[];
  idquizz_question: number[];
  title: string;
  description: string;
  /** How many days the challenge runs. */
  duration: number;
  /** Id of the challenge's picture. Undefined: the server chooses one. */
  idachievement_picture?: number | undefined;
}

/** A challenge that was sent, but not answered by the server. */
export interface LostChallenge {
  title: string;
  author: number | undefined;
}

const operation = operations<ChallengesData>();

export const challenges = createDomain(
  { data: { goals: null, images: null } as ChallengesData },
  {
    getList: operation<{ status: 'in_progress' | 'finish' }, TeamChallengeListAnswer>({
      type: 'challenge/getList',
      route: '/ChallengesTeam/getList',
      mayBeEmpty: true,
      body: ({ status }) => ({ status, limit: 100 }),
    }),

    /** Running and finished challenges together, for the earlier version of the page. */
    getAll: operation<void, AllTeamChallengesAnswer>({
      type: 'challenge/getAll',
      route: '/ChallengesTeam/getList',
      body: () => ({ limit: 100 }),
    }),

    getListImage: operation<void, ChallengeImagesAnswer>({
      type: 'challenge/getListImage',
      route: '/ChallengesImages/getList',
      mayBeEmpty: true,
      body: () => ({ limit: 1000 }),
      apply: (_slice, { data: { response } }) => ({ data: { images: list(response) } }),
      refuse: () => ({ data: { images: [] } }),
    }),

    /** A challenge with its ranking. */
    get: operation<{ idachievement: number }, TeamChallengeAnswer>({
      type: 'challenge/get',
      route: '/ChallengesTeam/get',
    }),

    create: operation<NewChallenge & { lost?: LostChallenge | undefined }>({
      type: 'challenge/create',
      route: '/ChallengesTeam/create',
      changes: true,
      mayBeEmpty: true,
      /** After a try without an answer, first looks for its challenge, to avoid a second one. */
      async run({ args: { lost, ...challenge }, token, post }) {
        const identity = { authentification_token: await token() };
        if (lost) {
          const running = { ...identity, status: 'in_progress', limit: 100 };
          const { response } = await post<TeamChallengeListAnswer>(
            running,
            '/ChallengesTeam/getList',
          );
          const isSameChallenge = ({ title, create_member }: RawTeamChallenge) =>
            textOf(title).trim() === lost.title.trim() && create_member?.idmember === lost.author;
          if (list(response).some(isSameChallenge)) return;
        }
        await post({ ...identity, ...challenge });
      },
      apply: ({ data: { creations = 0 } }) => ({ data: { creations: creations + 1 } }),
    }),

    /** The options for a new challenge, given the choices so far. */
    build: operation<Choices | undefined, ChallengeBuildAnswer>({
      type: 'challenge/build',
      route: '/ChallengesTeam/build',
      body: (choices) => ({ ...choices, members: 'yes' }),
      apply: (_slice, { data: { response } }) => ({ data: { goals: list(response.achievements) } }),
    }),

    getChallengeDay: operation<void, ChallengeDayAnswer>({
      type: 'challenge/getChallengeDay',
      route: '/ChallengesDay/get',
    }),

    playChallengeDay: operation<void, ChallengeDayPlayAnswer>({
      type: 'challenge/playChallengeDay',
      route: '/ChallengesDay/play',
      changes: true,
    }),
  },
);
