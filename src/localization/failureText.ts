import type { Failure } from '@/services/failure';
import type { TextKey } from './texts/types';

/** HTTP statuses of timeouts: Request Timeout and Gateway Timeout. */
const TOO_SLOW: readonly number[] = [408, 504];

/**
 * Text key that explains a failed request: `failed: (failure) => notice(failureText(failure))`.
 * A refusal is no failure: each screen explains its own.
 */
export function failureText({ code, status }: Failure): TextKey {
  if (code === 'KO-AUTH') return 'common_logged_out';
  if (status === undefined) return 'popup_internet';
  // A web page instead of an answer: usually the log-in page of a Wi-Fi.
  if (status < 400) return 'popup_internet';
  return TOO_SLOW.includes(status) ? 'common_timeout' : 'common_server_error';
}

/** Text key that explains a request's `fault`, which may also be a refusal. */
export function faultText(fault: { status: 'refused' } | { status: 'failed'; failure: Failure }) {
  return fault.status === 'failed' ? failureText(fault.failure) : 'common_error';
}

/**
 * Handlers that pass a text key to `tell` if a request fails, or is refused (`refusal`).
 *
 *     useRequest(actions.auth.getStore, {
 *       answered,
 *       ...faultHandlers(setFault, 'auth_code_feedback'),
 *     });
 */
export const faultHandlers = (
  tell: (text: TextKey) => unknown,
  refusal: TextKey = 'common_error',
) => ({
  refused: () => void tell(refusal),
  failed: (failure: Failure) => void tell(failureText(failure)),
});
