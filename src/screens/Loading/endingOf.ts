import type { Request } from '@/state/framework/createAction';
import type { AppStore } from '@/state/store';
import { withTimeLimit } from '@/utils/timeLimit';
import { insist } from './insist';
import { PATIENCE } from './startUp';

/**
 * Sends a request and waits for its ending, though not for ever. "refused": the server has said no
 * in so many words; "failed": nothing usable came in time.
 */
export async function endingOf(
  { dispatch }: AppStore,
  request: Request<unknown>,
): Promise<'done' | 'refused' | 'failed'> {
  let isWaiting = true;
  const answer = insist(dispatch, request, () => isWaiting);
  const ending = await withTimeLimit(PATIENCE, answer).catch(() => null);
  isWaiting = false;
  if (ending?.status === 'answered') return 'done';
  const hasSaidNo =
    ending?.status === 'refused' || (ending?.status === 'failed' && ending.failure.code);
  return hasSaidNo ? 'refused' : 'failed';
}
