import type { Failure } from '@/services/failure';
import type { Request } from '@/state/framework/createAction';
import type { Ending } from '@/state/framework/operation';
import type { AppStore } from '@/state/store';

const PAUSE = 1000;

/** A 5xx error may carry a code, but isn't an answer. */
export const isAnswer = ({ code, status = 0 }: Failure) => Boolean(code) && status < 500;

/**
 * Repeats a request every second until the server accepts or refuses it. Ends as "ignored" once
 * `isAwaited` is false.
 */
export async function retryUntilAnswered(
  dispatch: AppStore['dispatch'],
  request: Request<unknown>,
  isAwaited: (failure: Failure) => boolean,
): Promise<Ending<unknown>> {
  const ending = await dispatch(request);
  if (ending.status !== 'failed' || isAnswer(ending.failure)) return ending;
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  return isAwaited(ending.failure)
    ? retryUntilAnswered(dispatch, request, isAwaited)
    : { status: 'ignored' };
}
