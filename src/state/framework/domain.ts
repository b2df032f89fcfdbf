import type { UnknownAction } from 'redux';
import { createAction } from './createAction';
import type { Row, SliceOf } from './operation';
import { type Outcome, type Reduce, reducersOf } from './outcomes';
import type { ActionsOf, State } from './typing';

type Table = Record<string, Row>;

interface DomainOptions<Data> {
  data: Data;
  /** Turns the server's words on a refusal into the key of the text that tells the member. */
  message?(text: string): string;
  /**
   * What stays when another member takes over; nothing when left out. `isSamePerson`: it is an
   * account linked to the former one.
   */
  outlives?(data: Data, isSamePerson: boolean): Partial<Data>;
}

/**
 * Makes a state domain from its table: action creators, reducer and initial state. The requests
 * themselves are run by the middleware of `requests.ts`, for all domains alike.
 */
export function createDomain<Data extends object, T extends Table>(
  { data, message = (text) => text, outlives = () => ({}) }: DomainOptions<Data>,
  table: T,
) {
  const errors = Object.fromEntries(Object.keys(table).map((name) => [name, null]));
  const initial: SliceOf<Data> = { errors, data };
  const actions: Record<string, unknown> = {};
  const cases: Record<string, Reduce<Data>> = {};
  for (const [name, row] of Object.entries(table)) {
    const trigger = createAction<unknown>(row.type);
    actions[name] = Object.assign(trigger, { changes: Boolean(row.changes) });
    for (const [outcome, reduce] of Object.entries(reducersOf<Data>(name, row))) {
      cases[`${trigger.type}:${outcome}`] = reduce;
    }
  }

  function reducer(slice: SliceOf<Data> = initial, action: UnknownAction): SliceOf<Data> {
    return cases[action.type]?.(slice, action.payload as Outcome) ?? slice;
  }

  return {
    table,
    message,
    actions: actions as ActionsOf<T>,
    reducer: reducer as unknown as (
      slice: State<Data, T> | undefined,
      action: UnknownAction,
    ) => State<Data, T>,
    /** The slice of the member who takes over. */
    handOver: (slice: State<Data, T>, isSamePerson: boolean): State<Data, T> =>
      ({ ...initial, data: { ...data, ...outlives(slice.data, isSamePerson) } }) as never,
  };
}

export type Domain = Pick<ReturnType<typeof createDomain>, 'message'> & { table: Table };
