import { toFailure } from '@/services/failure';
import type { Steps } from '@/state/framework/operation';
import type { AuthData } from './data';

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
    const isOld = authentification_token !== (await token());
    throw isOld && toFailure(error).code === 'KO-AUTH' ? abandon() : error;
  }
}
