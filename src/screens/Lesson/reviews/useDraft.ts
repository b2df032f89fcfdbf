import { useState } from 'react';
import type { Comment } from '@/records/comment';
import type { User } from '@/records/member';
import { currentMemberSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { idsOf, type Reviewed } from '../params';

export interface Draft {
  /** Stars given. 0: not rated yet. */
  rate: number;
  comment: string | null;
  labels: readonly number[];
}

/** The review as the server will return it. A new one has the id 0 until then. */
export function published(draft: Draft, author: User, former: Comment | undefined): Comment {
  const fresh = { id: 0, createdAt: '', likes: 0, likeable: true, author, reply: null };
  const { rate: evaluation, comment: content, labels } = draft;
  return { ...fresh, ...former, evaluation, content, labels: [...labels] };
}

/** Unpublished drafts: a customer may interrupt the member, who continues later. */
const drafts = new Map<string, Draft>();

/** Draft of a review. `comment`: the review being edited, if any. */
export function useDraft(about: Reviewed, comment: Comment | undefined) {
  const idmember = useAppSelector(currentMemberSelector)?.id;
  const key = JSON.stringify([idmember, idsOf(about), comment?.id]);
  const [draft, setDraft] = useState<Draft>(
    () =>
      drafts.get(key) ?? {
        rate: comment?.evaluation ?? 0,
        comment: comment?.content ?? null,
        labels: comment?.labels ?? [],
      },
  );
  return {
    draft,
    change(part: Partial<Draft>) {
      const latest = { ...draft, ...part };
      drafts.set(key, latest);
      setDraft(latest);
    },
    clear: () => void drafts.delete(key),
  };
}
