import type { Request } from '@/state/framework/createAction';
import type { Ending } from '@/state/framework/operation';
import type { AppStore } from '@/state/store';

const PAUSE = 1000;

/**
 * Sends a request again every second until the server has said yes or no, as long as somebody waits
 * for it.
 */
export async function insist(
  dispatch: AppStore['dispatch'],
  request: Request<unknown>,
  isAwaited: () => boolean,
): Promise<Ending<unknown>> {
  const ending = await dispatch(request);
  if (ending.status !== 'failed' || ending.failure.code) return ending;
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
  return isAwaited() ? insist(dispatch, request, isAwaited) : ending;
}
