import { useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';
import { type SwitchEnding, switchAccount } from './switchAccount';

/**
 * Switches to a linked account. When that fails, or no answer comes for a while, it goes back to
 * the account that was left, and out of the app if that fails too.
 */
export function LoadingLoginStack() {
  const notice = useNotice();
  const store = useAppStore();
  const target = useAppSelector(({ auth }) => auth.data.mainUser);

  const giveUp = useEffectEvent((ending: SwitchEnding) => {
    const { mainUser, switchedFrom, profileAddMainUser } = store.getState().auth.data;
    if (!mainUser || !switchedFrom) {
      store.dispatch(actions.auth.logout());
      return;
    }
    // An account that the server does not let in needs its password again; one that could not be
    // added has no business on this device.
    const disconnectedUser = ending === 'refused' || profileAddMainUser ? mainUser : undefined;
    const goBack = { mainUser: switchedFrom, disconnectedUser, reset: true };
    store.dispatch(actions.auth.addOtherAccount(goBack));
    notice('common_error');
  });

  useEffect(() => {
    if (!target) return;
    let isOpen = true;
    switchAccount(store, target).then((ending) => {
      if (isOpen && ending !== 'done') giveUp(ending);
    });
    return () => {
      isOpen = false;
    };
  }, [store, target]);

  return <LoadingPage />;
}
