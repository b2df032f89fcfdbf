import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { actions } from '@/state/domains';
import { type AppStore, useAppSelector } from '@/state/store';
import { PATIENCE } from './startUp';
import { switchAccount } from './switchAccount';

/**
 * Switches to a linked account. When that fails, or no answer comes for a while, it goes back to
 * the account that was left, and out of the app if that fails too.
 */
export function LoadingLoginStack() {
  const store = useStore() as AppStore;
  const target = useAppSelector(({ auth }) => auth.data.mainUser ?? auth.data.loginOtherAccount);

  useEffect(() => {
    if (!target) return;
    let timer: ReturnType<typeof setTimeout>;
    let hasEnded = false;

    function giveUp() {
      if (hasEnded) return;
      hasEnded = true;
      const { switchedFrom } = store.getState().auth.data;
      if (switchedFrom) {
        store.dispatch(actions.auth.addOtherAccount({ mainUser: switchedFrom, reset: true }));
      } else store.dispatch(actions.auth.logout());
    }

    function wait() {
      clearTimeout(timer);
      if (!hasEnded) timer = setTimeout(giveUp, PATIENCE);
    }

    wait();
    switchAccount(store, target, wait).then((isDone) => {
      clearTimeout(timer);
      if (!isDone) giveUp();
    });
    return () => {
      hasEnded = true;
      clearTimeout(timer);
    };
  }, [store, target]);

  return <LoadingPage />;
}
