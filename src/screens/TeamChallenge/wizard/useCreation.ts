import { useRef } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { failureText, inWords } from '@/localization/failureText';
import { list } from '@/records/values';
import { currentMemberSelector } from '@/state/auth/selectors';
import type { NewChallenge } from '@/state/challenges/challenges';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/**
 * Sends a new challenge. One whose answer got lost may run all the same: before it is sent again, the
 * running ones are looked through, so that the team never gets it twice.
 */
export function useCreation(onSent: () => void) {
  const notice = useNotice();
  const me = useAppSelector(currentMemberSelector)?.id;
  const latest = useRef<NewChallenge | null>(null);
  const lost = useRef<NewChallenge | null>(null);

  const creation = useRequest(actions.challenges.create, {
    answered: onSent,
    // Also told to who has closed the steps meanwhile.
    ended(ending, isClosed) {
      if (ending.status === 'answered' && isClosed) notice('teamchallenge_step6_description');
      if (ending.status === 'refused') notice('common_error');
      if (ending.status !== 'failed') return;
      lost.current = latest.current;
      notice(failureText(ending.failure));
    },
  });

  const search = useRequest(actions.challenges.getList, {
    answered({ response }) {
      const isRunning = list(response).some(
        ({ title, create_member }) =>
          title === lost.current?.title && create_member?.idmember === me,
      );
      if (isRunning) onSent();
      else create();
    },
    ...inWords(notice),
  });

  function create() {
    lost.current = null;
    if (latest.current) void creation.send(latest.current);
  }

  return {
    isSending: creation.isWaiting || search.isWaiting,
    send(challenge: NewChallenge) {
      latest.current = challenge;
      if (lost.current) void search.send({ status: 'in_progress' });
      else create();
    },
  };
}
