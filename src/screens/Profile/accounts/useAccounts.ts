import { useConnection } from '@/components/common/useConnection';
import { useNotice } from '@/components/common/useNotice';
import { ROUTES } from '@/constants/routes';
import { faultHandlers } from '@/localization/failureText';
import { go } from '@/navigation/navigate';
import { storage } from '@/platform/storage';
import type { RawGateway } from '@/records/profile';
import { fanalytics } from '@/services/analytics';
import { nextAccount } from '@/state/auth/accounts';
import type { AccountLink, SignedInMember } from '@/state/auth/data';
import { currentMemberSelector } from '@/state/auth/selectors';
import { linkOf } from '@/state/auth/signInUpdates';
import { actions } from '@/state/domains';
import { useAppStore } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/** The page's name in usage reports. */
const screen = 'profil_view';

/** The data needed to open a linked account. */
function linkTo(gateway: RawGateway): AccountLink {
  const { code_store, idmember: user_id, idstore: store_id, autologin_hash } = gateway;
  return { code_store, user_id, store_id, autologin_hash, connected: true };
}

/**
 * Leaves the member's account or opens another one. Each function only starts this: the loader or
 * the sign-in steps, which appear next, do the rest.
 */
export function useAccounts(member: SignedInMember) {
  const notice = useNotice();
  const store = useAppStore();
  const { dispatch } = store;
  const { isOffline } = useConnection();
  const own = () => linkOf(store.getState().auth.data, member);

  const removal = useRequest(actions.auth.deleteOtherAccount, {
    answered: () => dispatch(actions.auth.getProfile({ idmember: member.idmember })),
    ...faultHandlers(notice),
  });

  return {
    /** Saves this account on the device before another one is added. */
    remember() {
      if (store.getState().auth.data.connectedUsers.length > 0) return;
      dispatch(actions.auth.addOriginAccount({ addUser: own() }));
    },

    open(gateway: RawGateway) {
      if (isOffline) return notice('popup_internet');
      const idmember = String(gateway.idmember);
      fanalytics.logEvent('profile_account_switch', { screen, idmember });
      return dispatch(actions.auth.loginOtherAccount({ account: linkTo(gateway), from: own() }));
    },

    signIn(gateway: RawGateway) {
      if (isOffline) return notice('popup_internet');
      const change = { account: linkTo(gateway), from: own() };
      return dispatch(actions.auth.profileLoginOtherAccount(change));
    },

    add() {
      fanalytics.logEvent('profile_account_add_event', { screen });
      dispatch(actions.auth.profileAddOtherAccount({ from: own() }));
    },

    isRemoving: removal.isWaiting,

    remove({ idmember }: RawGateway) {
      fanalytics.logEvent('profile_account_deleted', { screen, idmember: String(idmember) });
      removal.send({ idmember });
    },

    /** Opens the choice of this company's accounts that were used on the device. */
    change() {
      void storage.set('@changeAccount', 'true');
      const view = currentMemberSelector(store.getState());
      if (view) dispatch(actions.auth.changeAccount({ member: view }));
      fanalytics.logEvent('profil_event', { screen, id_section: 'change_account' });
      go(ROUTES.AUTH.CHANGE_ACCOUNT);
    },

    logOut() {
      fanalytics.logEvent('profil_event', { screen, id_section: 'disconnect' });
      // Offline, the next account can't open, but the log-out must still work.
      const next = isOffline ? undefined : nextAccount(store.getState().auth.data);
      dispatch(actions.auth.logout(next && { next, left: own() }));
    },
  };
}
