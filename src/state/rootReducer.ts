import { combineReducers, type UnknownAction } from 'redux';
import type { AuthState } from './auth/auth';
import { type AuthData, initialAuth, initialLaunch } from './auth/data';
import { actions, reducers } from './domains';

const slices = combineReducers(reducers);

export type RootState = ReturnType<typeof slices>;

/** Whose data the store holds: the account that takes over, else the member signed in. */
export function ownerOf({ auth }: Pick<RootState, 'auth'>): number | undefined {
  return auth.data.mainUser?.user_id ?? auth.data.currentMember?.idmember;
}

/** A linked account takes over, or is about to once its registration is completed. */
function isLinked({ available, data }: AuthState): boolean {
  return Boolean(
    data.mainUser ||
      available.profileAddOtherAccountAvailable ||
      available.isFromProfileLoginGetStore,
  );
}

/** What the company lookup wrote, and the accounts offered by name, belong to nobody's progress. */
function withoutMember({ data, ...auth }: AuthState): AuthState {
  const { launch } = data;
  const kept: Partial<AuthData> = {
    isAuthenticated: data.isAuthenticated,
    currentMember: data.currentMember,
    firstConnect: data.firstConnect,
    clean_cache: data.clean_cache,
    mainUser: data.mainUser,
    switchedFrom: data.switchedFrom,
    accounts: data.accounts,
    profileLoginUser: data.profileLoginUser,
    profileLoginMainUser: data.profileLoginMainUser,
    profileAddMainUser: data.profileAddMainUser,
    launch: {
      ...initialLaunch,
      store: launch.store,
      code_store: launch.code_store,
      language: launch.language,
      settings: launch.settings,
      settings_data: launch.settings_data,
      settings_globals: launch.settings_globals,
      language_settings: launch.language_settings,
      language_settings_data: launch.language_settings_data,
      jobs: launch.jobs,
      documents: launch.documents,
    },
  };
  return { ...auth, data: { ...initialAuth, ...kept } };
}

const initial = slices(undefined, { type: 'initial' });

const LOGGED_OUT = `${actions.auth.logout.type}:success`;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (action.type === LOGGED_OUT) return slices(undefined, action);
  const next = slices(state, action);
  const owner = state && ownerOf(state);
  if (!state || owner === undefined || owner === ownerOf(next)) return next;
  // Another member takes over: nothing of the former one's may show up in their app.
  const auth = withoutMember(state.auth);
  const products = { ...initial.products, data: { ...initial.products.data } };
  if (isLinked(next.auth)) {
    // The same person: the accounts stay signed in, and an unfinished quiz can be finished later.
    auth.data.connectedUsers = state.auth.data.connectedUsers;
    products.data.savedQuizz = state.products.data.savedQuizz;
  }
  return slices({ ...initial, products, auth }, action);
}
