/*
 * Lists, marks and deletes the notices of the member that memberRoute hands to each handler. The
 * handlers work on member.notices itself, so a change made by one request shows in the next.
 * Reading and deleting refuse an id that they can't find, while viewing accepts any id.
 */
import { keyPoints, rawNotification } from '../answers/keyPoints.ts';
import { integer, integerOrList, optional, text } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { holds } from '../world/lookups.ts';
import { markRead } from '../world/notices.ts';

const PAGE = 5;

export const notificationRoutes: Route[] = [
  memberRoute(
    '/Notifications/getList',
    { ...pageFields, search: optional(text) },
    ({ search, ...wanted }, { company, member }) => {
      const { offset, limit } = pageOf(wanted, PAGE);
      // Filtering comes before paging, so total counts the matches on all pages and not just the
      // five sent.
      const found = member.notices.filter(({ title, body }) =>
        holds(`${title} ${body}`, search?.trim()),
      );
      return {
        member_key_points: keyPoints(company, member),
        response: {
          notifications: found.slice(offset, offset + limit).map(rawNotification),
          total: found.length,
          offset,
        },
      };
    },
  ),
  // Without an id, all messages count as viewed.
  memberRoute(
    '/Notifications/view',
    { idnotification: optional(integerOrList) },
    ({ idnotification }, { member }) => {
      for (const notice of member.notices) {
        // A notice that was viewed stays viewed. With ids [3], includes gives false for notice 4,
        // and false stays, because ?? replaces just a missing list.
        notice.viewed ||= idnotification?.includes(notice.idnotification) ?? true;
      }
      return { response: { viewed: true } };
    },
  ),
  memberRoute('/Notifications/read', { idnotification: integer }, (body, { member }) => {
    if (!markRead(member, body.idnotification)) throw new Refusal('KO-NOTIFICATION-UNKNOWN');
    return { response: { read: true } };
  }),
  memberRoute('/Notifications/delete', { idnotification: integer }, (body, { member }) => {
    const others = member.notices.filter((entry) => entry.idnotification !== body.idnotification);
    // Equal lengths mean that nothing was removed, so the id is unknown.
    if (others.length === member.notices.length) throw new Refusal('KO-NOTIFICATION-UNKNOWN');
    member.notices = others;
    return { response: { deleted: true } };
  }),
];
