import { useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { actions } from '@/state/domains';
import { useAppStore } from '@/state/store';
import { endingOf } from './switchAccount';

/** Looks up the company of a linked account, before the member signs in to it again. */
export function ProfileLoadingStack() {
  const notice = useNotice();
  const store = useAppStore();

  const giveUp = useEffectEvent(() => {
    const { profileLoginMainUser: mainUser } = store.getState().auth.data;
    store.dispatch(actions.auth.addOtherAccount({ mainUser, reset: true }));
    notice('common_error');
  });

  useEffect(() => {
    let isOpen = true;
    const { code_store = '' } = store.getState().auth.data.profileLoginUser ?? {};
    const lookup = actions.auth.getStore({ code_store, isFromProfileLogin: true });
    endingOf(store, lookup).then((ending) => {
      if (isOpen && ending !== 'done') giveUp();
    });
    return () => {
      isOpen = false;
    };
  }, [store]);

  return <LoadingPage />;
}
