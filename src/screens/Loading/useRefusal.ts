import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { refusalOf } from './startUp';

/**
 * Leaves the signed-in app when the server has refused the member: back to the log-in step with
 * the e-mail filled in, or out for those who have no password to give. Launch data that can't be
 * used only matter to a loader that waits for them; behind an open app they change nothing.
 */
export function useRefusal(): 'APP' | 'KO-AUTH' | null {
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const refusal = useAppSelector(({ auth }) => refusalOf(auth));
  const member = useAppSelector(({ auth }) => auth.data.currentMember);

  const leave = useEffectEvent(() => {
    if (refusal === 'APP' || !member || member.create_type === 'sso') {
      dispatch(actions.auth.logout());
      notice('common_error');
      return;
    }
    const { email, registration_num: registrationnum } = member;
    dispatch(actions.auth.disableChangeAccount({ fromdisconnect: true, email, registrationnum }));
  });

  useEffect(() => {
    if (refusal === 'KO-AUTH' || (refusal === 'APP' && isFocused)) leave();
  }, [refusal, isFocused]);

  return refusal;
}
