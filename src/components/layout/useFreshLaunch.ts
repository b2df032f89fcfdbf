import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { hasNotificationPermission } from '@/platform/notificationPermission';
import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useMount } from '@/utils/useMount';

/**
 * Keeps the launch data fresh: asks for it when a screen opens, after a look at whether
 * notifications are permitted (the request tells), and once notifications have been read.
 */
export function useFreshLaunch({ atOpening }: { atOpening: boolean }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector((state) => state.auth.data.isAuthenticated);
  const isViewed = useAppSelector((state) => state.notifications.available.notificationsViewed);
  const launch = () => dispatch(actions.auth.launch());

  useMount(() => {
    const isWanted = atOpening && isAuthenticated && isFocused;
    let isOpen = true;
    hasNotificationPermission().then((isPermitted) => {
      void storage.set('@state_notification', isPermitted ? 'enabled' : 'disabled');
      if (isWanted && isOpen) launch();
    }, recordError);
    return () => {
      isOpen = false;
    };
  });

  const launchAgain = useEffectEvent(launch);

  useEffect(() => {
    if (!isFocused) return;
    dispatch(actions.notifications.getNotificationsInApp({}));
    if (!isViewed) return;
    dispatch(actions.notifications.reset({ keys: ['available.notificationsViewed'] }));
    launchAgain();
  }, [dispatch, isFocused, isViewed]);
}
