import { useState } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { useNotice } from '@/components/common/useNotice';
import { faultText } from '@/localization/failureText';
import { type Notification, notificationGenerator } from '@/records/notification';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { markRead, without } from '@/state/notifications/rows';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { orCached, usePages } from '@/state/usePages';
import { useMount } from '@/utils/useMount';

/**
 * The member's notifications or search results, updated on each visit. Until the server answers,
 * the latest saved notifications.
 */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const notice = useNotice();
  const seen = useAppSelector((state) => state.notifications.data.notifications);
  const found = usePages(
    actions.notifications.getNotifications,
    ({ response }) => list(response.notifications).map(notificationGenerator),
    { keyOf: ({ idnotification }) => idnotification },
  );
  const [search, setSearch] = useState('');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [deleting, setDeleting] = useState<readonly number[]>([]);
  const [deletions, setDeletions] = useState(0);

  const renew = () => found.refresh({ search });
  // A deletion moves up the notifications behind it, in a pending page too: load them again.
  useLoadOnVisit(renew, deletions);
  useMount(() => void dispatch(actions.notifications.notificationsViewed({})));

  return {
    found: search ? found : orCached(found, seen?.map(notificationGenerator)),
    isRefreshing,
    search,

    find(words: string) {
      setSearch(words);
      // Remove the previous results: they would look like those of this search.
      found.clear();
      void found.load({ search: words });
    },

    async refresh() {
      setIsRefreshing(true);
      await renew();
      setIsRefreshing(false);
    },

    /** Shows the notification as read at once. */
    read: ({ idnotification }: Notification) =>
      found.change((items) => markRead(items, idnotification)),

    /** Whether the deletion is pending or done. */
    isDeleting: ({ idnotification }: Notification) => deleting.includes(idnotification),

    async remove({ idnotification }: Notification) {
      setDeleting((ids) => [...ids, idnotification]);
      const deletion = actions.notifications.deleteNotifications({ idnotification });
      const ending = await dispatch(deletion);
      if (ending.status === 'answered') {
        found.change((items) => without(items, idnotification));
        setDeletions((count) => count + 1);
        return;
      }
      setDeleting((ids) => ids.filter((id) => id !== idnotification));
      if (ending.status === 'ignored') return;
      notice(faultText(ending));
    },
  };
}
