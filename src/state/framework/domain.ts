import type { UnknownAction } from 'redux';
import type { Failure } from '@/services/failure';
import { createAction, type Request } from './createAction';
import type { Changes, Flags, Operation, SliceOf } from './operation';
import { resetState } from './resetState';

// biome-ignore lint/suspicious/noExplicitAny: a table holds rows of every kind.
type Row = Operation<any, any, any, any>;
type Table = Record<string, Row>;

type ArgsOf<R> = R extends { readonly takes?: (args: infer Args) => void } ? Args : never;
type AnswerOf<R> = R extends { readonly answers?: infer Answer }
  ? Exclude<Answer, undefined>
  : unknown;
type KindOf<R> = R extends { kinds?: readonly (infer Kind extends string)[] } ? Kind : never;
type Flag<Value, Kind extends string> = [Kind] extends [never] ? Value : Record<Kind, Value>;

/** Makes what a screen dispatches to start an operation. */
export type Trigger<Args, Answer> = (
  ...args: undefined extends Args ? [args?: Args] : [args: Args]
) => Request<Answer>;

interface Creators {
  loading: { type: string };
  success: { type: string };
  error: { type: string };
}

type ActionsOf<T> = {
  [Name in keyof T]: Trigger<ArgsOf<T[Name]>, AnswerOf<T[Name]>> & Creators;
};

type More<Extra, Group extends string> = Extra extends Record<Group, infer Held> ? Held : unknown;
type Named<T, Value, Extra> = { [Name in keyof T]: Flag<Value, KindOf<T[Name]>> } & Extra;

export interface State<Data, T, Extra extends ExtraFlags = Record<never, never>> {
  loading: Named<T, boolean, More<Extra, 'loading'>>;
  errors: Named<T, Failure | null, unknown>;
  available: Named<T, boolean | null, More<Extra, 'available'>>;
  message: Named<T, string | null, unknown>;
  data: Data;
}

interface ExtraFlags {
  loading?: Flags;
  available?: Flags;
}

type EntryOf<S> = { [Group in keyof S & string]: `${Group}.${keyof S[Group] & string}` }[keyof S &
  string];

/** Something to reset: "available.getStore", or deeper "data.launch.medals". */
type Key<S> = EntryOf<S> | `${EntryOf<S>}.${string}`;

type Path = [entry: string, kind?: string];

function initialFlags(table: Table, value: unknown): Flags {
  return Object.fromEntries(
    Object.entries(table).map(([name, { kinds }]) => [
      name,
      kinds ? Object.fromEntries(kinds.map((kind: string) => [kind, value])) : value,
    ]),
  );
}

function setFlag(flags: Flags, [entry, kind]: Path, value: unknown): Flags {
  const held = flags[entry];
  if (kind === undefined) return held === value ? flags : { ...flags, [entry]: value };
  return { ...flags, [entry]: setFlag((held ?? {}) as Flags, [kind], value) };
}

function put<Group extends object>(held: Group, changes: Partial<Group> | undefined): Group {
  if (!changes) return held;
  const names = Object.keys(changes) as (keyof Group)[];
  return names.every((name) => Object.is(held[name], changes[name]))
    ? held
    : { ...held, ...changes };
}

function overlay<Data extends object>(
  slice: SliceOf<Data>,
  changes: Changes<Data> = {},
): SliceOf<Data> {
  return {
    loading: put(slice.loading, changes.loading),
    errors: put(slice.errors, changes.errors),
    available: put(slice.available, changes.available),
    message: put(slice.message, changes.message),
    data: put(slice.data, changes.data),
  };
}

/** What the outcome of a request tells the reducers. */
export interface Outcome {
  path: Path;
  args?: unknown;
  /** False after a refusal by the server. */
  isAvailable?: boolean;
  data?: unknown;
  message_app?: string;
  error?: Failure;
}

type Reduce<Data> = (slice: SliceOf<Data>, outcome: Outcome) => SliceOf<Data>;

/** The three common outcomes of a row: under way, ended with an answer or a refusal, failed. */
function reducersOf<Data extends object>(row: Row, message: (text: string) => string) {
  const loading: Reduce<Data> = (slice, { path }) => ({
    ...slice,
    loading: setFlag(slice.loading, path, true),
  });
  const success: Reduce<Data> = (slice, { path, isAvailable, data, args, message_app }) => {
    const ended = {
      ...slice,
      loading: setFlag(slice.loading, path, false),
      errors: setFlag(slice.errors, path, null),
      available: setFlag(slice.available, path, isAvailable),
      message: setFlag(slice.message, path, message_app ? message(message_app) : null),
    };
    const changes = isAvailable
      ? row.apply?.(ended, { data, args })
      : row.refuse?.(ended, { args, message_app });
    return overlay(ended, changes);
  };
  const error: Reduce<Data> = (slice, { path, error: failure }) => ({
    ...slice,
    loading: setFlag(slice.loading, path, false),
    // Without a failure the request only ended: its answer came for a member who has left.
    errors: failure ? setFlag(slice.errors, path, failure) : slice.errors,
  });
  return { loading, success, error };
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
    const results = {
      loading: createAction<Outcome>(`${row.type}:loading`),
      success: createAction<Outcome>(`${row.type}:success`),
      error: createAction<Outcome>(`${row.type}:error`),
    };
    actions[operation] = Object.assign(trigger, results);
    const reducers = reducersOf<Data>(row, message);
    cases[results.loading.type] = reducers.loading;
    cases[results.success.type] = reducers.success;
    cases[results.error.type] = reducers.error;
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
    initial: initial as unknown as State<Data, T, Extra>,
  };
}
