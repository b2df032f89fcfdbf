import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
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
  const hasLeft = useRef(false);
  useRefusal();

  useEffect(() => {
    function leave() {
      // The callback goes back two screens: once is enough.
      if (hasLeft.current) return;
      hasLeft.current = true;
      if (callback) callback();
      else go(ROUTES.APP.HOME.HOME);
    }
    const answers = startUpRequests(store.getState(), { withFeeds: true }).map(dispatch);
    Promise.all(answers).then(leave);
    const timer = setTimeout(leave, PATIENCE);
    return () => clearTimeout(timer);
  }, [callback, dispatch, store]);

  return <LoadingPage />;
}
