import type { UnknownAction } from 'redux';
import { createAction } from './createAction';
import type { Row, SliceOf } from './operation';
import { type Outcome, type Reduce, reducersOf } from './outcomes';
import type { ActionsOf, State } from './typing';

type Table = Record<string, Row>;

interface DomainOptions<Data> {
  data: Data;
  /** Maps the server's reason for a refusal to the key of a text for the member. */
  message?(text: string): string;
  /**
   * Data to keep when another member signs in; nothing by default. `isSamePerson`: the new account
   * is linked to the previous one.
   */
  outlives?(data: Data, isSamePerson: boolean): Partial<Data>;
}

/**
 * Creates a state domain from its table: action creators, reducer and initial state. The middleware
 * in `requests.ts` runs the requests of all domains.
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
    /** The slice for the next member, with the data that `outlives` keeps. */
    handOver: (slice: State<Data, T>, isSamePerson: boolean): State<Data, T> =>
      ({ ...initial, data: { ...data, ...outlives(slice.data, isSamePerson) } }) as never,
  };
}

export type Domain = Pick<ReturnType<typeof createDomain>, 'message'> & { table: Table };
