import { useState } from 'react';
import { useSending } from '@/components/layout/useSending';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { User } from '@/records/member';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';

/** Requests the account's deletion, or cancels the request, at the second press. */
export function useDeletion({ id: idmember, is_already_deleting: isDeleting }: User) {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  /** A new object for each press, which clears the previous result. */
  const [attempt, setAttempt] = useState({});
  const request = useSending({
    trigger: actions.auth.deleteRequestMember,
    form: attempt,
    words: { about: 'user_delete_explainTitle', sent: 'common_saved', refused: 'common_error' },
    failed: () => void dispatch(actions.auth.getProfile({ idmember })),
  });

  function settle(asks: boolean) {
    setIsAsking(asks);
    setAttempt({});
  }
  // Reset at each visit, and when the deletion has been requested or cancelled.
  useOnFocus(() => settle(false), isDeleting);

  return {
    /** The next press sends the request. */
    isAsking,
    isWaiting: request.isWaiting,
    fault: request.status === 'answered' ? undefined : request.text,
    cancel: () => settle(false),
    press() {
      settle(!isAsking);
      if (isAsking) request.send({ idmember, isDeleting });
    },
  };
}
