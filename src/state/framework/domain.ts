import type { UnknownAction } from 'redux';
import { createAction } from './createAction';
import type { Flags, Row, SliceOf } from './operation';
import { type Outcome, type Reduce, reducersOf } from './outcomes';
import { resetState } from './resetState';
import type { ActionsOf, ExtraFlags, Key, State } from './typing';

type Table = Record<string, Row>;

function initialFlags(table: Table, value: unknown): Flags {
  return Object.fromEntries(
    Object.entries(table).map(([name, { kinds }]) => [
      name,
      kinds ? Object.fromEntries(kinds.map((kind: string) => [kind, value])) : value,
    ]),
  );
}

interface DomainOptions<Data, Extra> {
  data: Data;
  /** Flags beside those of the operations. */
  flags?: Extra;
  /** How the server's words on a refusal are kept. */
  message?(text: string): string;
}

/**
 * Makes a state domain from its table: action creators, reducer and initial state. The requests
 * themselves are run by the middleware of `requests.ts`, for all domains alike.
 */
export function createDomain<Data extends object, T extends Table, Extra extends ExtraFlags>(
  name: string,
  { data, flags, message = (text) => text }: DomainOptions<Data, Extra>,
  table: T,
) {
  const initial: SliceOf<Data> = {
    loading: { ...initialFlags(table, false), ...flags?.loading },
    errors: initialFlags(table, null),
    available: { ...initialFlags(table, null), ...flags?.available },
    message: initialFlags(table, null),
    data,
  };
  const reset = createAction<{ keys: readonly Key<State<Data, T, Extra>>[] }>(`${name}/reset`);
  const actions: Record<string, unknown> = { reset };
  const cases: Record<string, Reduce<Data>> = {};
  for (const [operation, row] of Object.entries(table)) {
    const trigger = createAction<unknown>(row.type);
    actions[operation] = trigger;
    for (const [outcome, reduce] of Object.entries(reducersOf<Data>(row, message))) {
      cases[`${trigger.type}:${outcome}`] = reduce;
    }
  }

  function reducer(slice: SliceOf<Data> = initial, action: UnknownAction): SliceOf<Data> {
    if (reset.match(action)) return resetState(slice, initial, action.payload?.keys);
    const reduce = cases[action.type];
    return reduce ? reduce(slice, action.payload as Outcome) : slice;
  }

  return {
    table,
    actions: actions as ActionsOf<T> & { reset: typeof reset },
    reducer: reducer as unknown as (
      slice: State<Data, T, Extra> | undefined,
      action: UnknownAction,
    ) => State<Data, T, Extra>,
  };
}
