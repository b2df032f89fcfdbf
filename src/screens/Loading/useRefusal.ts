import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { refusalOf } from './startUp';

/**
 * Signs out a member whom the server has refused: back to the log-in with the e-mail filled in, or
 * to the company's own sign-in. Their unfinished work is kept.
 */
export function useForcedSignOut() {
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const member = useAppSelector(({ auth }) => auth.data.currentMember);

  return (refusal: 'APP' | 'KO-AUTH') => {
    if (refusal === 'APP' || !member) {
      dispatch(actions.auth.logout());
      notice(refusal === 'APP' ? 'common_error' : 'common_logged_out');
      return;
    }
    const login = member.email || member.registration_num || '';
    dispatch(actions.auth.disableChangeAccount({ after: 'refusal', login }));
  };
}

/** Signs a refused member out, but only while the loader is in front, to interrupt nothing. */
export function useRefusal(): 'APP' | 'KO-AUTH' | null {
  const isFocused = useIsFocused();
  const refusal = useAppSelector(({ auth }) => refusalOf(auth));
  const leave = useEffectEvent(useForcedSignOut());

  useEffect(() => {
    if (refusal && isFocused) leave(refusal);
  }, [refusal, isFocused]);

  return refusal;
}
