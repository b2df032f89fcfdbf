import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { showDialog } from '@/components/common/showDialog';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { useTexts } from '@/localization/useTexts';
import { actions } from '@/state/domains';
import type { AppStore } from '@/state/store';
import { endingOf } from './switchAccount';

/** Looks up the company of a linked account, before the member signs in to it again. */
export function ProfileLoadingStack() {
  const { t } = useTexts();
  const store = useStore() as AppStore;

  const giveUp = useEffectEvent(() => {
    const { profileLoginMainUser: mainUser } = store.getState().auth.data;
    store.dispatch(actions.auth.addOtherAccount({ mainUser, reset: true }));
    showDialog({ title: t('common_error'), confirm: t('common_close') });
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
