/*
 * Finds colleagues to share a lesson or collection with, and shares it. Both routes first resolve
 * the shared item with shareableOf and refuse the request if there is none. They also use the same
 * canReceive and isShared rules, so the search marks the members for whom creating would add
 * nothing new.
 */
import type { RawShareMember } from '../../src/records/share.ts';
import { integer, integers, oneOf, optional, orEmpty, text } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { holds } from '../world/lookups.ts';
import { canReceive, findShareable, isShared, type Shareable, share } from '../world/shares.ts';
import type { Company, Member } from '../world/types.ts';

const what = {
  type: oneOf('lesson', 'collection'),
  idlesson: optional(orEmpty(integer)),
  idcollection: optional(orEmpty(integer)),
  idstore_pos: optional(orEmpty(integer)),
};
type What = { type: Shareable['type']; idlesson?: number | null; idcollection?: number | null };

/**
 * The type decides which id counts: for a lesson, an idcollection sent along is ignored, and the
 * other way round.
 */
function shareableOf(company: Company, { type, idlesson, idcollection }: What): Shareable {
  const found = findShareable(company, type, type === 'lesson' ? idlesson : idcollection);
  if (!found) throw new Refusal('KO-VALIDATION');
  return found;
}

const rawShareMember = (company: Company, shared: Shareable, member: Member): RawShareMember => ({
  idmember: member.idmember,
  picture: member.picture,
  firstname: member.firstname,
  lastname: member.lastname,
  username: member.username,
  idstore_pos: member.idstore_pos,
  store_pos: company.shops.find((shop) => shop.idstore_pos === member.idstore_pos)?.pos ?? '',
  already_share: isShared(company, shared, member) ? 'yes' : 'no',
});

/**
 * Used both for searching and for sorting, so the list is ordered by first name, then last name,
 * then username.
 */
const names = ({ firstname, lastname, username }: Member) => `${firstname} ${lastname} ${username}`;

export const shareRoutes: Route[] = [
  memberRoute(
    '/Shares/search',
    { ...what, ...pageFields, search_string: text },
    ({ search_string, ...body }, { company }) => {
      const shared = shareableOf(company, body);
      const { offset, limit } = pageOf(body);
      // The filters return new arrays, so the sort doesn't reorder company.members. Sorting comes
      // before slicing, or each page would be sorted on its own.
      const found = company.members
        .filter(canReceive)
        .filter((member) => !body.idstore_pos || member.idstore_pos === body.idstore_pos)
        .filter((member) => holds(names(member), search_string))
        .sort((one, other) => names(one).localeCompare(names(other)));
      return {
        response: {
          members: found
            .slice(offset, offset + limit)
            .map((member) => rawShareMember(company, shared, member)),
          total: found.length,
          offset,
          // Tells the app which list this page belongs to: the team's or everybody's.
          ...(body.idstore_pos && { idstore_pos: body.idstore_pos }),
        },
      };
    },
  ),
  memberRoute(
    '/Shares/create',
    { ...what, idmembers: optional(integers) },
    ({ idmembers = [], ...body }, { world, company, member }) => {
      const shared = shareableOf(company, body);
      // Ids that are unknown, belong to the sender or can't receive are dropped without a message,
      // as long as one receiver remains.
      const receivers = company.members.filter(
        (other) => idmembers.includes(other.idmember) && other !== member && canReceive(other),
      );
      // Tested before the members who already have the item are taken out, so sharing it again
      // succeeds instead of being refused.
      if (receivers.length === 0) throw new Refusal('KO-FOUND-MEMBERS');
      // With receivers 5 and 6, of whom 5 has the item, share runs for 6 alone, but the answer
      // names both.
      const fresh = receivers.filter((other) => !isShared(company, shared, other));
      for (const receiver of fresh) share(world, company, shared, member, receiver);
      return { response: { idmembers: receivers.map((receiver) => receiver.idmember) } };
    },
  ),
];
