import type { Failure } from '@/services/failure';
import type { Trigger } from './createAction';

/* What the compiler works out from a domain's table: its action creators, its slice, its keys. */

type ArgsOf<R> = R extends { readonly takes?: (args: infer Args) => void } ? Args : never;
type AnswerOf<R> = R extends { readonly answers?: infer Answer }
  ? Exclude<Answer, undefined>
  : unknown;

export type ActionsOf<T> = {
  [Name in keyof T]: Trigger<ArgsOf<T[Name]>, AnswerOf<T[Name]>>;
};

/** A slice: what went wrong with the last request of each operation, and what is held. */
export interface State<Data, T> {
  errors: { [Name in keyof T]: Failure | null };
  data: Data;
}
