import { toFailure } from '@/services/failure';
import type { Steps } from '@/state/framework/operation';
import type { AuthData } from './data';

let renewal: Promise<unknown> = Promise.resolve();

/** While this is on its way, the server may have replaced the member's token already. */
export function renewing<Reply>(answer: Promise<Reply>): Promise<Reply> {
  // The store has what it brings a moment later.
  renewal = answer.catch(() => undefined).then(() => new Promise((resolve) => setTimeout(resolve)));
  return answer;
}

/**
 * Posts what decides whether the member may stay signed in. A password change may replace the token
 * meanwhile: that the server refuses the old one then says nothing, and the run ends.
 */
export async function postAsMember<Reply>(
  { token, post, abandon }: Steps<AuthData, unknown>,
  fields: Record<string, unknown>,
): Promise<Reply> {
  const authentification_token = await token();
  try {
    return await post<Reply>({ authentification_token, ...fields });
  } catch (error) {
    if (toFailure(error).code !== 'KO-AUTH') throw error;
    await renewal;
    throw authentification_token === (await token()) ? error : abandon();
  }
}
