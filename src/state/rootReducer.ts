import { combineReducers, type UnknownAction } from 'redux';
import { actions, domains, reducers } from './domains';
import { createAction } from './framework/createAction';
import { type Piece, withPiece } from './saved/pieces';

const slices = combineReducers(reducers);

export type RootState = ReturnType<typeof slices>;

/** Id of the member whose data the store holds. */
export const ownerOf = ({ auth }: Pick<RootState, 'auth'>): number | undefined =>
  auth.data.currentMember?.idmember;

/** The state for the next member, with what each domain keeps for them or for a linked account. */
function handedOver(state: RootState, isSamePerson: boolean): RootState {
  const names = Object.keys(domains) as (keyof RootState)[];
  const parts = names.map((name) => {
    const handOver = domains[name].handOver as (slice: unknown, isSame: boolean) => unknown;
    return [name, handOver(state[name], isSamePerson)];
  });
  return Object.fromEntries(parts) as RootState;
}

const LOGGED_OUT = `${actions.auth.logout.type}:answered`;

/** Takes over unsent data that another tab of the same member has saved. */
export const adoptPieces = createAction<readonly Piece[]>('saved/hold');

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && adoptPieces.match(action)) {
    return action.payload.reduce((held, [name, value]) => withPiece(held, name, value), state);
  }
  const next = slices(state, action);
  if (!state) return next;
  const { accountChange } = next.auth.data;
  // Clear everything after a log-out, unless another account of the same person opens.
  if (action.type === LOGGED_OUT && !accountChange) return slices(undefined, action);
  const owner = ownerOf(state);
  if (owner === undefined || owner === ownerOf(next)) return next;
  // Another member has signed in: they must see nothing of the previous one.
  const isSamePerson = Boolean(state.auth.data.accountChange ?? accountChange);
  return slices(handedOver(state, isSamePerson), action);
}
