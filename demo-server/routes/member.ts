/*
 * Shows a member's profile and pages through the company's members. In the profile route, member
 * is the one asking and shown is the one asked for; the key points are those of the latter.
 */
import { keyPoints } from '../answers/keyPoints.ts';
import { rawMember } from '../answers/member.ts';
import { rawProfile } from '../answers/profile.ts';
import { integer } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { memberById } from '../world/lookups.ts';

export const memberRoutes: Route[] = [
  memberRoute('/Member/profile', { idmember: integer }, ({ idmember }, visit) => {
    const { world, company, member, token } = visit;
    const shown = memberById(company, idmember);
    if (!shown) throw new Refusal('KO-MEMBER-UNKNOWN');
    return {
      member_key_points: keyPoints(company, shown),
      response: rawProfile(world, company, shown, member, token),
    };
  }),
  memberRoute('/Members/getList', pageFields, (wanted, { company }) => {
    const { offset, limit } = pageOf(wanted);
    // The total still counts the whole company: with 50 members, offset 40 and limit 20 give 10
    // members and a total of 50.
    const shown = company.members.slice(offset, offset + limit);
    const members = shown.map((member) => rawMember(company, member));
    return { response: { members, total: company.members.length } };
  }),
];
