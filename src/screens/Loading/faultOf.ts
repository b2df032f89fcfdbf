import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Failure } from '@/services/failure';
import { isLargeAnswerArriving } from '@/services/http';
import type { Request } from '@/state/framework/createAction';
import type { Ending } from '@/state/framework/operation';
import type { AppStore } from '@/state/store';
import { withTimeLimit } from '@/utils/timeLimit';
import { retryUntilAnswered } from './retryUntilAnswered';
import { START_TIMEOUT } from './startUp';

export interface Fault {
  /** True: the server has refused. False: no usable answer came in time. */
  isRefused: boolean;
  /** Message for the member. */
  text: TextKey;
}

/**
 * Repeats a request for up to `START_TIMEOUT`. Then only waits for a large answer that is arriving.
 * Null: it succeeded.
 */
export async function faultOf(
  { dispatch }: AppStore,
  request: Request<unknown>,
): Promise<Fault | null> {
  let isWaiting = true;
  let last: Failure = { status: 408, message: 'No answer in time' };
  const answer = retryUntilAnswered(dispatch, request, (failure) => {
    last = failure;
    return isWaiting;
  });
  const wait = (): Promise<Ending<unknown> | null> =>
    withTimeLimit(START_TIMEOUT, answer).catch(() => {
      isWaiting = false;
      return isLargeAnswerArriving() ? wait() : null;
    });
  const ending = await wait();
  if (ending?.status === 'answered') return null;
  const isRefused = ending?.status === 'refused' || ending?.status === 'failed';
  return { isRefused, text: isRefused ? 'common_error' : failureText(last) };
}
