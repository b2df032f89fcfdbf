import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore } from 'redux';
import { cleanDatabase } from '@/database/dbOperation';
import { MEMBER_KEYS, type Storage } from '@/platform/storage';
import type { Http } from '@/services/http';
import { restoreAuth } from './auth/restore';
import { domains } from './domains';
import { requests } from './framework/requests';
import { ownerOf, type RootState, rootReducer } from './rootReducer';
import { readSavedState, stateSaver } from './savedState';

const initial = rootReducer(undefined, { type: 'initial' });

/** What the device keeps of a member outside the store goes with them. */
function forgetMember(storage: Storage): void {
  for (const key of MEMBER_KEYS) if (key !== 'persist:root') void storage.remove(key);
  cleanDatabase().catch(() => undefined);
}

/** Builds the store from what the device holds. Draw nothing of the app before it is there. */
export async function createStore(http: Http, storage: Storage) {
  const saved = await readSavedState(storage, initial);
  const preloadedState = { ...saved, auth: restoreAuth(saved.auth) };
  const saver = stateSaver(storage, () => store.getState());
  const middleware = requests(Object.values(domains), { http, storage, save: saver.save });
  // "Legacy" in name only: the toolkit's store is this one, with 50 kB that this app has no use for.
  const store = legacy_createStore(rootReducer, preloadedState, applyMiddleware(middleware));

  let held = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    if (state === held) return;
    const [before, owner] = [ownerOf(held), ownerOf(state)];
    const entered = held.auth.data.isAuthenticated !== state.auth.data.isAuthenticated;
    held = state;
    if (before !== undefined && owner !== undefined && before !== owner) forgetMember(storage);
    // A log-in must survive whatever happens in the next second.
    if (entered || before !== owner) void saver.save();
    else saver.changed();
  });
  return { store, save: saver.save };
}

export type AppStore = Awaited<ReturnType<typeof createStore>>['store'];

export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<RootState>();
