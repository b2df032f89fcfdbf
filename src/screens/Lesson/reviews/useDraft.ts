import { useState } from 'react';
import type { Comment } from '@/records/comment';
import type { User } from '@/records/member';
import { currentMemberSelector } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { idsOf, type Reviewed } from '../params';

export interface Draft {
  /** 0: not rated yet. */
  rate: number;
  comment: string | null;
  labels: readonly number[];
}

/** The review as the server will tell of it; a new one has no id before. */
export function published(draft: Draft, author: User, former: Comment | undefined): Comment {
  const fresh = { id: 0, createdAt: '', likes: 0, likeable: true, author, reply: null };
  const { rate: evaluation, comment: content, labels } = draft;
  return { ...fresh, ...former, evaluation, content, labels: [...labels] };
}

/** Begun and not published: a customer may come at any moment, and the member goes on later. */
const drafts = new Map<string, Draft>();

/** The review that is being written; `comment` is the one that it changes. */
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
    forget: () => void drafts.delete(key),
  };
}
