import { useEffect, useState } from 'react';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { actions } from '@/state/domains';
import { useAppStore } from '@/state/store';
import { withTimeLimit } from '@/utils/timeLimit';
import { START_TIMEOUT, startUpRequests } from './startUp';
import { useRefusal } from './useRefusal';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `callback`: returns to where the member was. Without it, Home opens. */
    loading_lang: { callback?: () => void } | undefined;
  }
}

/** Reloads all data in the language that the member has just chosen, then calls back. */
export function LoadingLang() {
  const store = useAppStore();
  const { callback } = useParams(ROUTES.APP.LOADING_LANG);
  useRefusal();

  const [hasEnded, setHasEnded] = useState(false);
  // Wait for the focus: a message may have opened another page on top.
  useOnFocus(() => {
    if (!hasEnded) return;
    if (callback) callback();
    else go(ROUTES.APP.HOME.HOME);
  }, hasEnded);

  useEffect(() => {
    let isOpen = true;
    // The callback goes back two screens: call it only once, and never after a log-out.
    const end = () => isOpen && setHasEnded(true);
    // Request everything: unchanged data would stay in the old language.
    const launch = actions.auth.launch({ clean_lastUpdate: true });
    const { dispatch } = store;
    for (const request of startUpRequests(store.getState(), launch)) void dispatch(request);
    void dispatch(actions.feeds.getFeeds());
    // Wait only for the launch and the profile. Both requests are already pending, so they aren't
    // sent twice.
    const { idmember = 0 } = store.getState().auth.data.currentMember ?? {};
    const needed = [dispatch(launch), dispatch(actions.auth.getProfile({ idmember }))];
    withTimeLimit(START_TIMEOUT, Promise.all(needed)).then(end, end);
    return () => {
      isOpen = false;
    };
  }, [store]);

  return <LoadingPage />;
}
