import { useState } from 'react';
import { inWords } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { idsOf, type Reviewed } from '../params';
import type { Draft } from './useDraft';

/** Sends a review. `idcomment`: the one that it replaces. */
export function usePublish(about: Reviewed, idcomment: number | undefined, onDone: () => void) {
  const [fault, setFault] = useState<TextKey>();
  const endings = {
    answered: onDone,
    ...inWords(setFault, 'learning_comments_feedback_create'),
  };
  const create = useRequest(actions.products.createComment, endings);
  const update = useRequest(actions.products.updateComment, endings);

  return {
    fault,
    isWaiting: create.isWaiting || update.isWaiting,
    publish({ rate, comment, labels }: Draft) {
      setFault(undefined);
      const review = { ...idsOf(about), evaluation: rate, comment, idlabel: labels };
      if (idcomment) void update.send({ ...review, idcomment });
      else void create.send(review);
    },
  };
}
