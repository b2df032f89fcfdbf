import { useRef, useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { User } from '@/records/member';
import { profileGenerator } from '@/records/profile';
import type { Failure } from '@/services/failure';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/**
 * Asks for the account to be deleted, or takes that back: to the server both are the same request.
 * One whose answer was lost may have arrived, and a second one would undo it. So the server is asked
 * how things stand before each, and nothing is sent when they are not as the member sees them.
 */
export function useDeletion({ id: idmember, is_already_deleting: isDeleting }: User) {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  const [fault, setFault] = useState<TextKey>();
  /** How things stood when the member pressed. */
  const seen = useRef(isDeleting);
  const refused = () => setFault('common_error');
  const failed = (failure: Failure) => setFault(failureText(failure));

  const request = useRequest(actions.auth.deleteRequestMember, {
    refused,
    failed(failure) {
      failed(failure);
      void dispatch(actions.auth.getProfile({ idmember }));
    },
  });
  const check = useRequest(actions.auth.getProfile, {
    answered(answer) {
      if (profileGenerator(answer).is_already_deleting === seen.current) void request.send();
    },
    refused,
    failed,
  });
  // Also when things turn out to stand as the member wanted.
  useOnFocus(() => {
    setIsAsking(false);
    setFault(undefined);
  }, isDeleting);

  return {
    /** The next press counts. */
    isAsking,
    isWaiting: check.isWaiting || request.isWaiting,
    fault,
    cancel: () => setIsAsking(false),
    press() {
      setFault(undefined);
      setIsAsking(!isAsking);
      if (!isAsking) return;
      seen.current = isDeleting;
      void check.send({ idmember });
    },
  };
}
