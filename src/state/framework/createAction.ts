import type { UnknownAction } from 'redux';
import { ENV } from '@/constants/env';
import type { Ending } from './operation';

type Action<Payload> = { type: string; payload: Payload };

/** Makes the creator of one kind of action. `name` is its type without the project's name. */
export function createAction<Payload>(name: string) {
  const type = `${ENV.PROJECT_NAME}.${name}`;
  const create = (payload: Payload): Action<Payload> => ({ type, payload });
  const match = (action: UnknownAction): action is Action<Payload> => action.type === type;
  return Object.assign(create, { type, match });
}

/** What starts a request. `answers` is there for the compiler alone: it says what will come back. */
export type Request<Answer> = Action<unknown> & { readonly answers: Answer };

/** Makes what a screen dispatches to start an operation. */
export type Trigger<Args, Answer> = {
  (...args: undefined extends Args ? [args?: Args] : [args: Args]): Request<Answer>;
  type: string;
  /** The operation changes something on the server. */
  changes: boolean;
};

/** Dispatching a request gives its ending, which never rejects. */
export type Ask = <Answer>(request: Request<Answer>) => Promise<Ending<Answer>>;
