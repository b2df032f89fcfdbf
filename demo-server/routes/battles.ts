import { rawBattle } from '../answers/battle.ts';
import { keyPoints } from '../answers/keyPoints.ts';
import { rawMember } from '../answers/member.ts';
import { oneOf, optional, orEmpty, whole } from '../http/fields.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { battlesOf, statusFor } from '../world/battles.ts';
import { standings } from '../world/standings.ts';

const PAGE = 10;

export const battleRoutes: Route[] = [
  memberRoute(
    '/Battles/getListV2',
    {
      idnotification: optional(orEmpty(whole)),
      offset: optional(orEmpty(whole)),
      limit: optional(orEmpty(whole)),
      type: oneOf('all', 'won', 'lost', 'finish', 'waiting'),
    },
    ({ type, offset, limit }, { company, member }) => {
      const [first, count] = [offset ?? 0, limit ?? PAGE];
      const now = Date.now();
      const wanted = battlesOf(company, member.idmember).filter((battle) => {
        const status = statusFor(battle, member.idmember, now);
        return type === 'all' || status === type || (type === 'lost' && status === 'no_play');
      });
      const table = standings(company);
      return {
        member_key_points: keyPoints(company, member),
        response: {
          battles: wanted
            .toSorted((one, other) => other.created - one.created)
            .slice(first, first + count)
            .map((battle) => rawBattle(company, battle, member, table)),
          member: rawMember(company, member),
          total: wanted.length,
          offset: first,
          limit: count,
        },
      };
    },
  ),
];
