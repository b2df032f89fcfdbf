import { useEffect } from 'react';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { refusalOf } from './startUp';

/**
 * Leaves the signed-in app when the server has refused the member: back to the log-in step with
 * the e-mail filled in, or out for those who have no password to give.
 */
export function useRefusal(): 'APP' | 'KO-AUTH' | null {
  const dispatch = useAppDispatch();
  const refusal = useAppSelector(({ auth }) => refusalOf(auth));
  const member = useAppSelector(({ auth }) => auth.data.currentMember);

  useEffect(() => {
    if (!refusal) return;
    if (refusal === 'APP' || !member || member.create_type === 'sso') {
      dispatch(actions.auth.logout());
      return;
    }
    const { email, registration_num: registrationnum } = member;
    dispatch(actions.auth.disableChangeAccount({ fromdisconnect: true, email, registrationnum }));
  }, [refusal, member, dispatch]);

  return refusal;
}
