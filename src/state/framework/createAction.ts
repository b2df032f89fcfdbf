import type { UnknownAction } from 'redux';
import { ENV } from '@/constants/env';
import type { Ending } from './operation';

type Action<Payload> = { type: string; payload: Payload };

/** Creates an action creator. `name`: the action's type without the project's name. */
export function createAction<Payload>(name: string) {
  const type = `${ENV.PROJECT_NAME}.${name}`;
  const create = (payload: Payload): Action<Payload> => ({ type, payload });
  const match = (action: UnknownAction): action is Action<Payload> => action.type === type;
  return Object.assign(create, { type, match });
}

/** The action that starts a request. `answers` exists only for the compiler: the answer's type. */
export type Request<Answer> = Action<unknown> & { readonly answers: Answer };

/** Creates the action that starts an operation. */
export type Trigger<Args, Answer> = {
  (...args: undefined extends Args ? [args?: Args] : [args: Args]): Request<Answer>;
  type: string;
  /** The operation changes something on the server. */
  changes: boolean;
};

/** Dispatches a request. The promise of its ending never rejects. */
export type Ask = <Answer>(request: Request<Answer>) => Promise<Ending<Answer>>;
