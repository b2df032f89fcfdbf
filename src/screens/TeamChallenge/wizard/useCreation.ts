import { useRef } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { failureText } from '@/localization/failureText';
import { currentMemberSelector } from '@/state/auth/selectors';
import type { LostChallenge, NewChallenge } from '@/state/challenges/challenges';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/** Sends a new challenge, and tells how that ended. */
export function useCreation(onSent: () => void) {
  const notice = useNotice();
  const author = useAppSelector(currentMemberSelector)?.id;
  const latest = useRef('');
  const lost = useRef<LostChallenge>(undefined);

  const creation = useRequest(actions.challenges.create, {
    answered: onSent,
    // Called even if the steps were closed.
    ended(ending, isClosed) {
      lost.current = ending.status === 'failed' ? { title: latest.current, author } : undefined;
      if (ending.status === 'answered' && isClosed) notice('teamchallenge_step6_description');
      if (ending.status === 'refused') notice('common_error');
      if (ending.status === 'failed') notice(failureText(ending.failure));
    },
  });

  return {
    isSending: creation.isWaiting,
    send(challenge: NewChallenge) {
      latest.current = challenge.title;
      void creation.send({ ...challenge, lost: lost.current });
    },
  };
}
