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
    /** `callback`: goes on where the member was; else Home opens. */
    loading_lang: { callback?: () => void } | undefined;
  }
}

/** Brings everything anew in the language that the member has just chosen, then hands back. */
export function LoadingLang() {
  const store = useAppStore();
  const { callback } = useParams(ROUTES.APP.LOADING_LANG);
  useRefusal();

  const [hasEnded, setHasEnded] = useState(false);
  // Not from beneath what a message has opened meanwhile.
  useOnFocus(() => {
    if (!hasEnded) return;
    if (callback) callback();
    else go(ROUTES.APP.HOME.HOME);
  }, hasEnded);

  useEffect(() => {
    let isOpen = true;
    // The callback goes back two screens: once is enough, and never from where a log-out has led.
    const end = () => isOpen && setHasEnded(true);
    // Changes alone would leave the rest in the language of before.
    const launch = actions.auth.launch({ clean_lastUpdate: true });
    const { dispatch } = store;
    for (const request of startUpRequests(store.getState(), launch)) void dispatch(request);
    void dispatch(actions.feeds.getFeeds());
    // On their way already: only these two hold the member up.
    const { idmember = 0 } = store.getState().auth.data.currentMember ?? {};
    const needed = [dispatch(launch), dispatch(actions.auth.getProfile({ idmember }))];
    withTimeLimit(START_TIMEOUT, Promise.all(needed)).then(end, end);
    return () => {
      isOpen = false;
    };
  }, [store]);

  return <LoadingPage />;
}
