import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { managerStatSelector } from '@/state/members/selectors';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';
import { VIEW } from './reports';

/** The saved figures, which are updated on each visit. */
export function useDashboard() {
  const stats = useAppSelector(managerStatSelector);
  const request = useRequest(actions.members.getManagerStat);
  const [isPulled, setIsPulled] = useState(false);
  function load() {
    setIsPulled(false);
    void request.send();
  }
  useBackOnline(load);
  useOnFocus(() => {
    fanalytics.logEvent(VIEW, { screen: VIEW });
    fanalytics.logScreenView(VIEW);
    load();
  });
  return {
    stats,
    fault: request.fault,
    load,
    isLoading: request.isWaiting,
    /** Whether the manager has pulled to refresh. */
    isRefreshing: isPulled && request.isWaiting,
    refresh() {
      load();
      setIsPulled(true);
    },
  };
}
