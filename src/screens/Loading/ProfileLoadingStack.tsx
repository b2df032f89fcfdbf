import { useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { actions } from '@/state/domains';
import { useAppStore } from '@/state/store';
import { endingOf } from './endingOf';

/** Looks up the company of a linked account, before the member signs in to it again. */
export function ProfileLoadingStack() {
  const notice = useNotice();
  const store = useAppStore();

  const giveUp = useEffectEvent((ending: 'refused' | 'failed') => {
    store.dispatch(actions.auth.endAccountChange());
    notice(ending === 'failed' ? 'popup_internet' : 'common_error');
  });

  useEffect(() => {
    let isOpen = true;
    const { accountChange: change } = store.getState().auth.data;
    const { code_store = '' } = change?.kind === 'renewing' ? change.account : {};
    endingOf(store, actions.auth.getStore({ code_store })).then((ending) => {
      if (isOpen && ending !== 'done') giveUp(ending);
    });
    return () => {
      isOpen = false;
    };
  }, [store]);

  return <LoadingPage />;
}
