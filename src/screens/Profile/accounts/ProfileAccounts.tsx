/*
 * Connects the list of linked accounts to the app's state: the accounts come from the profile,
 * their sign-in status from the links saved under `auth`, and the actions from the caller's
 * `useAccounts`.
 */
import { useBackground } from '@/components/common/background';
import { profileSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { useBrand } from '@/theme/useBrand';
import { LinkedAccounts } from './LinkedAccounts';
import type { useAccounts } from './useAccounts';

/** The member's other accounts, where the company lets its members link them. */
export function ProfileAccounts({ accounts }: { accounts: ReturnType<typeof useAccounts> }) {
  const background = useBackground();
  const isAllowed = useBrand()((s) => s.general.enseigne_multicompte_switch, false);
  const gateways = useAppSelector((state) => profileSelector(state)?.gateways);
  // An account counts as signed out when its link has `connected` false. One without a link counts
  // as signed in, so a press tries to open it.
  const connectedUsers = useAppSelector(({ auth }) => auth.data.connectedUsers);
  // Stands below the hooks, which must run in the same order on each render.
  if (!isAllowed) return null;
  return (
    <LinkedAccounts
      gateways={gateways ?? []}
      isSignedOut={({ idmember }) =>
        connectedUsers.some((link) => link.user_id === idmember && !link.connected)
      }
      isRemoving={accounts.isRemoving}
      backgroundColor={background}
      onAdd={accounts.add}
      onOpen={accounts.open}
      onSignIn={accounts.signIn}
      onRemove={accounts.remove}
    />
  );
}
