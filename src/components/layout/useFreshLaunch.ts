import { useIsFocused } from '@react-navigation/native';
import { hasNotificationPermission } from '@/platform/notificationPermission';
import { storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useMount } from '@/utils/useMount';

/**
 * Requests fresh launch data when a screen opens. Saves the notification permission first, as the
 * request reports it.
 */
export function useFreshLaunch({ atOpening }: { atOpening: boolean }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isAuthenticated = useAppSelector((state) => state.auth.data.isAuthenticated);

  useMount(() => {
    const isWanted = atOpening && isAuthenticated && isFocused;
    let isOpen = true;
    hasNotificationPermission().then((isPermitted) => {
      void storage.set('@state_notification', isPermitted ? 'enabled' : 'disabled');
      if (isWanted && isOpen) dispatch(actions.auth.launch());
    }, recordError);
    return () => {
      isOpen = false;
    };
  });
}
