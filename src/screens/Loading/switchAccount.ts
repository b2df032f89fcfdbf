import type { AccountLink } from '@/state/auth/data';
import { linkOf } from '@/state/auth/links';
import { actions } from '@/state/domains';
import type { Request } from '@/state/framework/createAction';
import type { RootState } from '@/state/rootReducer';
import type { AppStore } from '@/state/store';
import { withTimeLimit } from '@/utils/timeLimit';
import { insist } from './insist';
import { isHeld, PATIENCE } from './startUp';

/** "refused": the server does not let this account in any more. */
export type SwitchEnding = 'done' | 'refused' | 'failed';

/**
 * Sends a request and waits for its ending, though not for ever. A page that is being closed loses
 * its requests too, and must not give up for that.
 */
export async function endingOf(
  { dispatch }: AppStore,
  request: Request<unknown>,
): Promise<SwitchEnding> {
  let isWaiting = true;
  const answer = insist(dispatch, request, () => isWaiting);
  const ending = await withTimeLimit(PATIENCE, answer).catch(() => null);
  isWaiting = false;
  if (ending?.status === 'answered') return 'done';
  const hasSaidNo =
    ending?.status === 'refused' || (ending?.status === 'failed' && ending.failure.code);
  return hasSaidNo ? 'refused' : 'failed';
}

/** The fields by which the server links an account just added to the one that added it. */
function newLink({ auth: { data } }: RootState) {
  const { currentMember, profileAddMainUser: leading } = data;
  if (!leading || !currentMember || leading.user_id === currentMember.idmember) return {};
  const userToAdd = linkOf(data, currentMember);
  return {
    authentification_token: leading.autologin_hash,
    autologin_hash: userToAdd.autologin_hash,
    code_store: userToAdd.code_store,
    userToAdd,
  };
}

/** The account's company, profile and launch data, one after the other. */
async function load(store: AppStore, target: AccountLink): Promise<SwitchEnding> {
  const { code_store = '', user_id: idmember = 0, autologin_hash: userToken } = target;
  const requests = [
    actions.auth.getStore({ code_store }),
    actions.auth.getProfile({ idmember, userToken }),
    actions.auth.launch({ clean_lastUpdate: true }),
  ];
  for (const request of requests) {
    const ending = await endingOf(store, request);
    if (ending !== 'done') return ending;
  }
  return isHeld(store.getState().auth, target.user_id) ? 'done' : 'failed';
}

/**
 * Brings what the app needs of a linked account, unless it is held already (the member has only
 * stepped back from adding another), and ends the switch.
 */
export async function switchAccount(store: AppStore, target: AccountLink): Promise<SwitchEnding> {
  if (!isHeld(store.getState().auth, target.user_id)) {
    const ending = await load(store, target);
    if (ending !== 'done') return ending;
    // The start-up loader, which is next, sends the rest.
    void store.dispatch(actions.feeds.getFeeds());
  }
  const ending = await endingOf(store, actions.auth.addOtherAccount(newLink(store.getState())));
  // Where the server does not link the two accounts, the new one opens all the same.
  return ending === 'refused' ? endingOf(store, actions.auth.addOtherAccount({})) : ending;
}
