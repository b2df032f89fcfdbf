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
 * Opens another account. If that fails, the previous one is still open; a member who has logged out
 * of it waits here for the network, or is signed out.
 */
export function LoadingLoginStack() {
  const { t } = useTexts();
  const notice = useNotice();
  const store = useAppStore();
  const change = useAppSelector(({ auth }) => auth.data.accountChange);
  /** Why the next account hasn't opened yet after a log-out. */
  const [delay, setDelay] = useState<Fault | null>(null);

  /** Another account has opened: say so, or members think they are signed out. */
  const sayWho = useEffectEvent(() => {
    const values = openAccountOf(store.getState());
    if (!values) return;
    void showDialog({ text: t('common_account_open', values), confirm: t('common_close') });
  });

  const giveUp = useEffectEvent((fault: Fault, { account, from, isNew }: Switching) => {
    if (from) {
      // A refused account needs its password again.
      const refused = fault.isRefused && !isNew ? account : undefined;
      store.dispatch(actions.auth.endAccountChange({ refused }));
      notice(fault.text);
    } else if (fault.isRefused) {
      store.dispatch(actions.auth.logout());
      // The member wanted to log out: don't report that the next account couldn't open.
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
      // Name the account even if the answer came after the timeout.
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
