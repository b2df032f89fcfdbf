import type { UnknownAction } from 'redux';
import { ENV } from '@/constants/env';

export type Action<Payload> = { type: string; payload: Payload };

/** Makes the creator of one kind of action. `name` is its type without the project's name. */
export function createAction<Payload>(name: string) {
  const type = `${ENV.PROJECT_NAME}.${name}`;
  const create = (payload: Payload): Action<Payload> => ({ type, payload });
  const match = (action: UnknownAction): action is Action<Payload> => action.type === type;
  return Object.assign(create, { type, match });
}
