import type { Failure } from '@/services/failure';
import type { Trigger } from './createAction';
import type { Flags } from './operation';

/* What the compiler works out from a domain's table: its action creators, its slice, its keys. */

type ArgsOf<R> = R extends { readonly takes?: (args: infer Args) => void } ? Args : never;
type AnswerOf<R> = R extends { readonly answers?: infer Answer }
  ? Exclude<Answer, undefined>
  : unknown;
type KindOf<R> = R extends { kinds?: readonly (infer Kind extends string)[] } ? Kind : never;
type Flag<Value, Kind extends string> = [Kind] extends [never] ? Value : Record<Kind, Value>;

export type ActionsOf<T> = {
  [Name in keyof T]: Trigger<ArgsOf<T[Name]>, AnswerOf<T[Name]>> & { type: string };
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

export interface ExtraFlags {
  loading?: Flags;
  available?: Flags;
}

type EntryOf<S> = { [Group in keyof S & string]: `${Group}.${keyof S[Group] & string}` }[keyof S &
  string];

/** Something to reset: "available.getStore", or deeper "data.launch.medals". */
export type Key<S> = EntryOf<S> | `${EntryOf<S>}.${string}`;
