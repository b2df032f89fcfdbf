import type { ChallengeDayAnswer, ChallengeDayPlayAnswer } from '@/records/challengeDay';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

const operation = operations<object>();

export const challenges = createDomain(
  { data: {} },
  {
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
