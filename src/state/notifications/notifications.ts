import type { NotificationListAnswer, RawNotification } from '@/records/notification';
import { list } from '@/records/values';
import { askForLaunch } from '@/state/auth/launch';
import { createDomain } from '@/state/framework/domain';
import { operations, type RowContext } from '@/state/framework/operation';
import { markRead, without } from './rows';

interface NotificationsData {
  /** The newest notifications, shown at once when the list opens. */
  notifications: RawNotification[] | null;
}

const initial: NotificationsData = { notifications: null };

interface PageArgs {
  limit?: number;
  offset?: number;
  search?: string;
}

type One = { idnotification: number };

const PAGE = 5;

const operation = operations<NotificationsData>();

/** Requests a launch, which brings the number of unread notifications. */
const refreshUnreadCount = (_answered: unknown, { dispatch }: RowContext<NotificationsData>) =>
  dispatch(askForLaunch());

export const notifications = createDomain(
  { data: initial },
  {
    getNotifications: operation<PageArgs | undefined, NotificationListAnswer>({
      type: 'notifications/getNotifications',
      route: '/Notifications/getList',
      body: (page) => ({ limit: page?.limit || PAGE, offset: page?.offset, search: page?.search }),
      apply: (_slice, { args, data }) =>
        args?.offset || args?.search
          ? {}
          : { data: { notifications: list(data.response.notifications) } },
    }),

    notificationsViewed: operation<{ idnotification?: number | readonly number[] }>({
      type: 'notifications/notificationsViewed',
      route: '/Notifications/view',
      changes: true,
      mayBeEmpty: true,
      after: refreshUnreadCount,
    }),

    readNotifications: operation<One>({
      type: 'notifications/readNotifications',
      route: '/Notifications/read',
      changes: true,
      mayBeEmpty: true,
      apply: ({ data }, { args }) => ({
        data: {
          notifications: data.notifications && markRead(data.notifications, args.idnotification),
        },
      }),
      after: refreshUnreadCount,
    }),

    deleteNotifications: operation<One>({
      type: 'notifications/deleteNotifications',
      route: '/Notifications/delete',
      changes: true,
      mayBeEmpty: true,
      apply: ({ data }, { args }) => ({
        data: {
          notifications: data.notifications && without(data.notifications, args.idnotification),
        },
      }),
      after: refreshUnreadCount,
    }),
  },
);
