import { useDispatch, useSelector, useStore } from 'react-redux';
import { applyMiddleware, type Dispatch, legacy_createStore, type Store } from 'redux';
import { forgetPages } from '@/platform/formerPages';
import { followOtherTabs } from '@/platform/otherTabs';
import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import type { Http } from '@/services/http';
import { forgetMember } from './auth/signOut';
import { domains } from './domains';
import type { Ask } from './framework/createAction';
import { requests } from './framework/requests';
import { claimChat } from './members/chatOnDevice';
import { adoptPieces, ownerOf, type RootState, rootReducer } from './rootReducer';
import { restore } from './saved/restore';
import { stateSaver } from './saved/saver';

/**
 * Dispatching a request returns a promise of its ending: `await dispatch(actions.auth.launch())`.
 */
export type AppStore = Omit<Store<RootState>, 'dispatch'> & { dispatch: Ask & Dispatch };

const initial = rootReducer(undefined, { type: 'initial' });

/** Creates the store from the saved state. Render nothing of the app before it is ready. */
export async function createStore(http: Http, storage: Storage) {
  const restored = await restore(storage, initial);
  const saver = stateSaver(
    storage,
    initial,
    restored,
    () => store.getState(),
    (pieces) => store.dispatch(adoptPieces(pieces)),
  );
  followOtherTabs({
    stopSaving: saver.stop,
    takeOver: () => void saver.takeOver().catch(recordError),
  });
  const save = () => saver.save({ isUrgent: true }).catch(recordError);
  const member = () => store.getState().auth.data.currentMember ?? null;
  const middleware = requests(domains, { http, storage, save: saver.save, member });
  // "Legacy" in name only: Redux Toolkit has the same store, plus 50 kB that this app doesn't need.
  const store = legacy_createStore(
    rootReducer,
    restored.state,
    applyMiddleware(middleware),
  ) as AppStore;

  let held = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    if (state === held) return;
    const [before, owner] = [ownerOf(held), ownerOf(state)];
    const { authentification_token: token } = state.auth.data.currentMember ?? {};
    const isRenewed = token && token !== held.auth.data.currentMember?.authentification_token;
    if (isRenewed) {
      storage.set('userToken', token).catch(recordError);
    }
    const entered = held.auth.data.isAuthenticated !== state.auth.data.isAuthenticated;
    held = state;
    if (before !== undefined && before !== owner) {
      forgetPages();
      claimChat(storage, before).catch(recordError);
      if (owner !== undefined) forgetMember(storage).catch(recordError);
    }
    // Save a log-in or a new token at once: the app may be closed within the next second.
    if (entered || isRenewed || before !== owner) void save();
    else saver.changed();
  });
  return { store, save };
}

export const useAppStore = useStore.withTypes<AppStore>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<RootState>();
