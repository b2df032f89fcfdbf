import { useState } from 'react';
import type { Comment } from '@/records/comment';
import type { User } from '@/records/member';
import { actions } from '@/state/domains';
import type { ReviewDraft } from '@/state/form/form';
import { ownerOf } from '@/state/rootReducer';
import { useAppSelector, useAppStore } from '@/state/store';
import { idsOf, type Reviewed } from '../params';

/** The review as the server will return it. A new one has the id 0 until then. */
export function published(draft: ReviewDraft, author: User, former: Comment | undefined): Comment {
  const fresh = { id: 0, createdAt: '', likes: 0, likeable: true, author, reply: null };
  const { rate: evaluation, comment: content, labels } = draft;
  return { ...fresh, ...former, evaluation, content, labels: [...labels] };
}

/**
 * Draft of a review, saved until it is published: a customer may interrupt the member, who
 * continues days later. `comment`: the review being edited, if any.
 */
export function useDraft(about: Reviewed, comment: Comment | undefined) {
  const { dispatch, getState } = useAppStore();
  const idmember = useAppSelector(ownerOf) ?? 0;
  // Begin again if the published review has changed, perhaps on another device.
  const key = JSON.stringify([idsOf(about), comment?.id, comment?.evaluation, comment?.content]);
  const kept = () => getState().form.data.drafts[idmember]?.reviews;
  function keep(latest?: ReviewDraft) {
    const reviews = { ...kept(), [key]: latest };
    void dispatch(actions.form.keepDraft({ idmember, draft: { reviews } }));
  }
  const [draft, setDraft] = useState<ReviewDraft>(
    () =>
      kept()?.[key] ?? {
        rate: comment?.evaluation ?? 0,
        comment: comment?.content ?? null,
        labels: comment?.labels ?? [],
      },
  );
  return {
    draft,
    change(part: Partial<ReviewDraft>) {
      const latest = { ...draft, ...part };
      keep(latest);
      setDraft(latest);
    },
    clear: () => keep(),
  };
}
