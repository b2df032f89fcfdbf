import type { NotificationListAnswer, RawNotification } from '@/records/notification';
import { list } from '@/records/values';
import { launchOperations } from '@/state/auth/launch';
import { createAction } from '@/state/framework/createAction';
import { createDomain } from '@/state/framework/domain';
import { operations } from '@/state/framework/operation';

/** A cache, page after page, in the server's order. */
interface NotificationsData {
  notifications: RawNotification[] | null;
  total: number | null;
  totalNotRead: number | null;
}

const initial: NotificationsData = { notifications: null, total: null, totalNotRead: null };

interface PageArgs {
  limit?: number;
  offset?: number;
  search?: string;
}

type Ids = number | readonly number[];

const PAGE = 5;

const operation = operations<NotificationsData>();

export const notifications = createDomain(
  { data: initial },
  {
    getNotifications: operation<PageArgs | undefined, NotificationListAnswer>({
      type: 'notifications/getNotifications',
      route: '/Notifications/getList',
      body: (page) => ({ limit: page?.limit || PAGE, offset: page?.offset, search: page?.search }),
      apply({ data }, { data: answer }) {
        const { notifications: page, total, offset } = answer.response;
        const read = list(page);
        return {
          data: {
            notifications: offset ? [...(data.notifications ?? []), ...read] : read,
            total,
            totalNotRead: answer.member_key_points?.notifications ?? null,
          },
        };
      },
      refuse: () => ({ data: { total: null, totalNotRead: null } }),
    }),

    notificationsViewed: operation<{ idnotification?: Ids }>({
      type: 'notifications/notificationsViewed',
      route: '/Notifications/view',
      changes: true,
      // The launch counts what is still to be seen.
      after: (_answered, { dispatch }) =>
        dispatch(createAction(launchOperations.launch.type)(undefined)),
    }),
  },
);
