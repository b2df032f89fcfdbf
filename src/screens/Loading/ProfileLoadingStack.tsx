import { useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { actions } from '@/state/domains';
import { useAppStore } from '@/state/store';
import { type Fault, faultOf } from './faultOf';

/** Looks up the company of a linked account, before the member signs in to it again. */
export function ProfileLoadingStack() {
  const notice = useNotice();
  const store = useAppStore();

  const giveUp = useEffectEvent(({ text }: Fault) => {
    store.dispatch(actions.auth.endAccountChange());
    notice(text);
  });

  useEffect(() => {
    let isOpen = true;
    const { accountChange: change } = store.getState().auth.data;
    const { code_store = '' } = change?.kind === 'renewing' ? change.account : {};
    faultOf(store, actions.auth.getStore({ code_store })).then((fault) => {
      if (isOpen && fault) giveUp(fault);
    });
    return () => {
      isOpen = false;
    };
  }, [store]);

  return <LoadingPage />;
}
