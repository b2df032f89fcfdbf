import type { Failure } from '@/services/failure';
import type { Trigger } from './createAction';

/* Types derived from a domain's table: its action creators and its slice. */

type ArgsOf<R> = R extends { readonly takes?: (args: infer Args) => void } ? Args : never;
type AnswerOf<R> = R extends { readonly answers?: infer Answer }
  ? Exclude<Answer, undefined>
  : unknown;

export type ActionsOf<T> = {
  [Name in keyof T]: Trigger<ArgsOf<T[Name]>, AnswerOf<T[Name]>>;
};

/** A slice: the error of each operation's last request, and the data. */
export interface State<Data, T> {
  errors: { [Name in keyof T]: Failure | null };
  data: Data;
}
