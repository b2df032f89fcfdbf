import type { AccountLink } from '@/state/auth/data';
import { linkOf } from '@/state/auth/links';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import type { RootState } from '@/state/rootReducer';
import type { AppStore } from '@/state/store';

type Action = Parameters<AppStore['dispatch']>[0];

/** The three fields by which the server links an account just added to the one that added it. */
function newLink({ auth }: RootState, leading: AccountLink) {
  const { data } = auth;
  if (!data.currentMember) return {};
  const userToAdd = linkOf(data, data.currentMember);
  return {
    authentification_token: leading.autologin_hash,
    autologin_hash: userToAdd.autologin_hash,
    code_store: userToAdd.code_store,
    userToAdd,
  };
}

/**
 * Brings a linked account's company, profile and launch data, one after the other, and ends the
 * switch. Tells whether it got there; `onStep` is called at each answer.
 */
export async function switchAccount(
  store: AppStore,
  target: AccountLink,
  onStep: () => void,
): Promise<boolean> {
  const { code_store = '', user_id: idmember = 0, autologin_hash: userToken } = target;

  async function isAnswered(action: Action): Promise<boolean> {
    const { status } = await (store.dispatch(action) as unknown as Promise<Ending<unknown>>);
    onStep();
    return status === 'answered';
  }

  const isFromAddOtherAccount = true;
  const isLoaded =
    (await isAnswered(actions.auth.getStore({ code_store, isFromAddOtherAccount }))) &&
    (await isAnswered(actions.auth.getProfile({ idmember, userToken, isFromAddOtherAccount }))) &&
    (await isAnswered(
      actions.auth.launch({
        clean_lastUpdate: true,
        isFromAddOtherAccount,
        clean_cache_changed: true,
      }),
    ));
  const state: RootState = store.getState();
  const { currentMember, profileAddMainUser } = state.auth.data;
  if (!isLoaded || state.auth.errors.launch || !currentMember) return false;

  const idstore_pos = target.id_pos ?? currentMember.idstore_pos;
  store.dispatch(actions.auth.getCurrentPos({ idstore_pos, userToken }));
  store.dispatch(actions.feeds.getFeeds());
  store.dispatch(actions.battle.getBattles({ type: 'all' }));
  const link = profileAddMainUser ? newLink(state, profileAddMainUser) : {};
  return isAnswered(actions.auth.addOtherAccount(link));
}
