import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
import { withTimeLimit } from '@/database/timeLimit';
import { go } from '@/navigation/navigate';
import type { RootState } from '@/state/rootReducer';
import { useAppDispatch } from '@/state/store';
import { PATIENCE, startUpRequests } from './startUp';
import { useRefusal } from './useRefusal';

/** Brings everything anew in the language that the member has just chosen, then hands back. */
export function LoadingLang() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { callback } = (useRoute().params ?? {}) as { callback?: () => void };
  useRefusal();

  const leave = useEffectEvent(() => {
    if (callback) callback();
    else go(ROUTES.APP.HOME.HOME);
  });

  useEffect(() => {
    let isOpen = true;
    // The callback goes back two screens: once is enough, and never from where a log-out has led.
    const end = () => isOpen && leave();
    const answers = startUpRequests(store.getState(), { withFeeds: true }).map(dispatch);
    withTimeLimit(PATIENCE, Promise.all(answers)).then(end, end);
    return () => {
      isOpen = false;
    };
  }, [dispatch, store]);

  return <LoadingPage />;
}
