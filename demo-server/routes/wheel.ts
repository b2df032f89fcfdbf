import type { RawChallengeDay } from '../../src/records/challengeDay.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { prizeOf, rawPrizes, turnWheel } from '../world/wheel.ts';

export const wheelRoutes: Route[] = [
  memberRoute('/ChallengesDay/get', {}, (_, { member }) => {
    const won = prizeOf(member);
    const response: RawChallengeDay = {
      completed: won?.isMet ? 'yes' : 'no',
      ...(won && { achievement: won.prize }),
      achievements: rawPrizes,
    };
    return { response };
  }),
  memberRoute('/ChallengesDay/play', {}, (_, { company, member }) => {
    const achievement = turnWheel(company, member);
    if (!achievement) throw new Refusal('KO-CHALLENGE-DAY-PLAYED');
    return { response: { achievement } };
  }),
];
