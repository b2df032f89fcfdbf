import { keyPoints } from '../answers/keyPoints.ts';
import { rawProfile } from '../answers/profile.ts';
import { whole } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { memberById } from '../world/lookups.ts';

export const memberRoutes: Route[] = [
  memberRoute('/Member/profile', { idmember: whole }, ({ idmember }, visit) => {
    const { world, company, member, token } = visit;
    const shown = memberById(company, idmember);
    if (!shown) throw new Refusal('KO-MEMBER-UNKNOWN');
    return {
      member_key_points: keyPoints(company, shown),
      response: rawProfile(world, company, shown, member, token),
    };
  }),
];
