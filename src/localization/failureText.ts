import type { Failure } from '@/services/failure';
import type { TextKey } from './texts/types';

/** Request Timeout and Gateway Timeout: somebody on the way has given up waiting. */
const TOO_SLOW: readonly number[] = [408, 504];

/**
 * What the member reads when no usable answer came, as the key of a text:
 * `failed: (failure) => notice(failureText(failure))`. A refusal is no failure: what a "no" means,
 * the screen that has asked says in words of its own.
 */
export function failureText({ code, status }: Failure): TextKey {
  if (code === 'KO-AUTH') return 'common_logged_out';
  if (status === undefined) return 'popup_internet';
  // A web page in place of the answer: as a rule the log-in page of a Wi-Fi.
  if (status < 400) return 'popup_internet';
  return TOO_SLOW.includes(status) ? 'common_timeout' : 'common_server_error';
}

/** The same for a request's `fault`, which may also be a refusal. */
export function faultText(fault: { status: 'refused' } | { status: 'failed'; failure: Failure }) {
  return fault.status === 'failed' ? failureText(fault.failure) : 'common_error';
}

/**
 * How the member learns that a request has brought no answer: `tell` is given the key of a text, which
 * for a no of the server is `refusal`.
 *
 *     useRequest(actions.auth.getStore, { answered, ...faultHandlers(setFault, 'auth_code_feedback') });
 */
export const faultHandlers = (
  tell: (text: TextKey) => unknown,
  refusal: TextKey = 'common_error',
) => ({
  refused: () => void tell(refusal),
  failed: (failure: Failure) => void tell(failureText(failure)),
});
