import { keyPoints, rawNotification } from '../answers/keyPoints.ts';
import { optional, orEmpty, text, whole, wholeOrWholes } from '../http/fields.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { holds } from '../world/lookups.ts';
import { markRead } from '../world/notices.ts';
import type { Member } from '../world/types.ts';

const PAGE = 5;

function noticeOf({ notices }: Member, idnotification: number) {
  const notice = notices.find((entry) => entry.idnotification === idnotification);
  if (!notice) throw new Refusal('KO-NOTIFICATION-UNKNOWN');
  return notice;
}

export const notificationRoutes: Route[] = [
  memberRoute(
    '/Notifications/getList',
    { limit: optional(orEmpty(whole)), offset: optional(orEmpty(whole)), search: optional(text) },
    ({ limit, offset, search }, { company, member }) => {
      const first = offset ?? 0;
      const found = member.notices.filter(({ title, body }) =>
        holds(`${title} ${body}`, search?.trim()),
      );
      return {
        member_key_points: keyPoints(company, member),
        response: {
          notifications: found.slice(first, first + (limit ?? PAGE)).map(rawNotification),
          total: found.length,
          offset: first,
        },
      };
    },
  ),
  // Without a number: all of them.
  memberRoute(
    '/Notifications/view',
    { idnotification: optional(wholeOrWholes) },
    ({ idnotification }, { member }) => {
      for (const notice of member.notices) {
        notice.viewed ||= idnotification?.includes(notice.idnotification) ?? true;
      }
      return { response: { viewed: true } };
    },
  ),
  memberRoute('/Notifications/read', { idnotification: whole }, (body, { member }) => {
    if (!markRead(member, body.idnotification)) throw new Refusal('KO-NOTIFICATION-UNKNOWN');
    return { response: { read: true } };
  }),
  memberRoute('/Notifications/delete', { idnotification: whole }, (body, { member }) => {
    const notice = noticeOf(member, body.idnotification);
    member.notices = member.notices.filter((entry) => entry !== notice);
    return { response: { deleted: true } };
  }),
];
