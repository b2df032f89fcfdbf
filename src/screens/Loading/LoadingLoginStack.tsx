import { useEffect, useEffectEvent, useState } from 'react';
import { Button } from '@/components/common/Button';
import { showDialog } from '@/components/common/showDialog';
import { Text } from '@/components/common/Text';
import { useNotice } from '@/components/common/useNotice';
import { LoadingPage } from '@/components/layout/LoadingPage';
import { useTexts } from '@/localization/useTexts';
import type { Switching } from '@/state/auth/accounts';
import { openAccountOf } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector, useAppStore } from '@/state/store';
import { colors } from '@/theme/theme';
import { type Fault, faultOf } from './faultOf';

/**
 * Opens another account. When that fails, the one that was left is still there; a member who has
 * logged out of that one waits here for the network, or goes out.
 */
export function LoadingLoginStack() {
  const { t } = useTexts();
  const notice = useNotice();
  const store = useAppStore();
  const change = useAppSelector(({ auth }) => auth.data.accountChange);
  /** Why the account that follows a log-out has not opened yet. */
  const [delay, setDelay] = useState<Fault | null>(null);

  /** Another account has opened: say so, or members think they are signed out. */
  const sayWho = useEffectEvent(() => {
    const values = openAccountOf(store.getState());
    if (!values) return;
    void showDialog({ text: t('common_account_open', values), confirm: t('common_close') });
  });

  const giveUp = useEffectEvent((fault: Fault, { account, from, isNew }: Switching) => {
    if (from) {
      // An account that the server does not let in needs its password again.
      const refused = fault.isRefused && !isNew ? account : undefined;
      store.dispatch(actions.auth.endAccountChange({ refused }));
      notice(fault.text);
    } else if (fault.isRefused) {
      store.dispatch(actions.auth.logout());
      // As the member wanted: that the next account does not open is no failure to them.
      notice('common_logged_out');
    } else setDelay(fault);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each delay it asks again
  useEffect(() => {
    if (change?.kind !== 'switching') return;
    let isOpen = true;
    faultOf(store, actions.auth.openAccount(change)).then((fault) => {
      if (isOpen && fault) giveUp(fault, change);
    });
    return () => {
      isOpen = false;
      // Also when the answer came after the wait for it had been given up.
      if (!change.from) sayWho();
    };
  }, [store, change, delay]);

  return (
    <LoadingPage>
      {delay && (
        <>
          <Text style={{ color: colors.white, textAlign: 'center' }}>{t(delay.text)}</Text>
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
