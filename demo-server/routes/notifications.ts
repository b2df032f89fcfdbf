import { keyPoints, rawNotification } from '../answers/keyPoints.ts';
import { optional, orEmpty, text, whole } from '../http/fields.ts';
import { memberRoute, type Route } from '../http/route.ts';

const PAGE = 5;

export const notificationRoutes: Route[] = [
  memberRoute(
    '/Notifications/getList',
    { limit: optional(orEmpty(whole)), offset: optional(orEmpty(whole)), search: optional(text) },
    ({ limit, offset, search }, { company, member }) => {
      const first = offset ?? 0;
      const words = (search ?? '').trim().toLowerCase();
      const found = member.notices.filter(({ title, body }) =>
        `${title} ${body}`.toLowerCase().includes(words),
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
];
