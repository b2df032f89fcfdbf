import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import type { AppStore } from '@/state/store';
import { PATIENCE } from './startUp';

/** Looks up the company of a linked account, before the member signs in to it again. */
export function ProfileLoadingStack() {
  const store = useStore() as AppStore;

  useEffect(() => {
    const { profileLoginUser, profileLoginMainUser: mainUser } = store.getState().auth.data;
    let hasEnded = false;

    function giveUp() {
      if (hasEnded) return;
      hasEnded = true;
      store.dispatch(actions.auth.addOtherAccount({ mainUser, reset: true }));
    }

    const timer = setTimeout(giveUp, PATIENCE);
    const lookup = actions.auth.getStore({
      code_store: profileLoginUser?.code_store ?? '',
      isFromProfileLogin: true,
    });
    const ending = store.dispatch(lookup) as unknown as Promise<Ending<unknown>>;
    ending.then(({ status }) => status !== 'answered' && giveUp());
    return () => {
      hasEnded = true;
      clearTimeout(timer);
    };
  }, [store]);

  return <LoadingPage />;
}
