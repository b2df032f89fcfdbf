import { useState } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { failureText, faultHandlers } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { actions } from '@/state/domains';
import type { ReviewDraft } from '@/state/form/form';
import type { Ending } from '@/state/framework/operation';
import { useRequest } from '@/state/useRequest';
import { idsOf, type Reviewed } from '../params';

const NOT_SENT = 'learning_comments_feedback_create';

interface Reactions {
  /** Called once the server has the review, even if the editor was closed. */
  sent: () => void;
  /** Called next, unless the editor was closed. */
  done: () => void;
}

/** Sends a review. `idcomment`: the one that it replaces. */
export function usePublish(
  about: Reviewed,
  idcomment: number | undefined,
  { sent, done }: Reactions,
) {
  const notice = useNotice();
  const [fault, setFault] = useState<TextKey>();
  const endings = {
    ended(ending: Ending<unknown>, isClosed: boolean) {
      if (ending.status === 'answered') sent();
      // Tell members who have closed the editor: they believe that the review was published.
      if (isClosed && ending.status === 'refused') notice(NOT_SENT);
      if (isClosed && ending.status === 'failed') notice(failureText(ending.failure), NOT_SENT);
    },
    answered: done,
    ...faultHandlers(setFault, NOT_SENT),
  };
  const create = useRequest(actions.products.createComment, endings);
  const update = useRequest(actions.products.updateComment, endings);

  return {
    fault,
    isWaiting: create.isWaiting || update.isWaiting,
    publish({ rate, comment, labels }: ReviewDraft) {
      setFault(undefined);
      const review = { ...idsOf(about), evaluation: rate, comment, idlabel: labels };
      if (idcomment) void update.send({ ...review, idcomment });
      else void create.send(review);
    },
  };
}
