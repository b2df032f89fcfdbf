import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '@/components/common/Button';
import { showDialog } from '@/components/common/showDialog';
import { Text } from '@/components/common/Text';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { useTexts } from '@/localization/useTexts';
import { userGenerator } from '@/records/member';
import type { Switching } from '@/state/auth/accounts';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';
import { colors } from '@/theme/theme';
import { endingOf } from './endingOf';

/**
 * Opens another account. When that fails, the one that was left is still there; a member who has
 * logged out of that one waits here for the network, or goes out.
 */
export function LoadingLoginStack() {
  const { t } = useTexts();
  const notice = useNotice();
  const store = useAppStore();
  const change = useAppSelector(({ auth }) => auth.data.accountChange);
  const [attempts, setAttempts] = useState(0);

  /** On a shared phone nobody may walk away believing to be out. */
  function sayWho() {
    const { currentMember, launch } = store.getState().auth.data;
    const { fullname, username } = userGenerator(currentMember);
    const values = { name: fullname || username, store: launch.store?.store };
    void showDialog({ text: t('common_account_open', values), confirm: t('common_close') });
  }

  const end = useEffectEvent((ending: Awaited<ReturnType<typeof endingOf>>, way: Switching) => {
    const { account, from, isNew } = way;
    if (ending === 'done') {
      if (!from) sayWho();
    } else if (from) {
      // An account that the server does not let in needs its password again.
      const refused = ending === 'refused' && !isNew ? account : undefined;
      store.dispatch(actions.auth.endAccountChange({ refused }));
      notice(ending === 'failed' ? 'popup_internet' : 'common_error');
    } else if (ending === 'refused') {
      store.dispatch(actions.auth.logout());
      notice('common_error');
    } else setAttempts(attempts + 1);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    if (change?.kind !== 'switching') return;
    let isOpen = true;
    endingOf(store, actions.auth.openAccount(change)).then((ending) => {
      if (isOpen || ending === 'done') end(ending, change);
    });
    return () => {
      isOpen = false;
    };
  }, [store, change, attempts]);

  return (
    <LoadingPage>
      {attempts > 0 && (
        <>
          <Text style={{ color: colors.white, textAlign: 'center' }}>{t('popup_internet')}</Text>
          <Button
            kind="secondary"
            label={t('profile_logout')}
            onPress={() => store.dispatch(actions.auth.logout())}
          />
        </>
      )}
    </LoadingPage>
  );
}
