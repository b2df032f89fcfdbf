/*
 * Gives managers the figures of their team and lets them set or clear a like on a colleague. Each
 * route gets the team through teamFor, so the manager check comes before any data is read or
 * changed.
 */
import { rawManagerStats } from '../answers/manager.ts';
import { integer, oneOf } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { ledBy } from '../world/teams.ts';
import type { Company, Member } from '../world/types.ts';

/** A manager's team. Refuses all other members. */
function teamFor(company: Company, member: Member): Member[] {
  if (!member.isManager) throw new Refusal('KO-MANAGER');
  return ledBy(company, member);
}

function colleagueOf(company: Company, manager: Member, idmember: number): Member {
  // A caller who is no manager is refused inside teamFor, before the id is looked at. An id
  // outside the team gets the refusal below.
  const colleague = teamFor(company, manager).find((entry) => entry.idmember === idmember);
  if (!colleague) throw new Refusal('KO-MEMBER-UNKNOWN');
  return colleague;
}

export const managerRoutes: Route[] = [
  memberRoute('/Manager/posStats', {}, (_, { company, member }) =>
    rawManagerStats(company, teamFor(company, member)),
  ),
  memberRoute(
    '/Manager/addLike',
    { idmember: integer, type: oneOf('like_1', 'like_2', 'like_3') },
    ({ idmember, type }, { company, member }) => {
      // The colleague holds one like at a time, so a new type replaces the last.
      colleagueOf(company, member, idmember).managerLike = type;
      return { response: { like: type } };
    },
  ),
  memberRoute('/Manager/deleteLike', { idmember: integer }, ({ idmember }, { company, member }) => {
    colleagueOf(company, member, idmember).managerLike = null;
    return { response: { like: null } };
  }),
];
