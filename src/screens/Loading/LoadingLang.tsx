import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { actions } from '@/state/domains';
import { useAppStore } from '@/state/store';
import { withTimeLimit } from '@/utils/timeLimit';
import { PATIENCE, startUpRequests } from './startUp';
import { useRefusal } from './useRefusal';

/** Brings everything anew in the language that the member has just chosen, then hands back. */
export function LoadingLang() {
  const store = useAppStore();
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
    // Changes alone would leave the rest in the language of before.
    const launch = actions.auth.launch({ clean_lastUpdate: true });
    const requests = [actions.feeds.getFeeds(), ...startUpRequests(store.getState(), launch)];
    const answers = requests.map((request) => store.dispatch(request));
    withTimeLimit(PATIENCE, Promise.all(answers)).then(end, end);
    return () => {
      isOpen = false;
    };
  }, [store]);

  return <LoadingPage />;
}
