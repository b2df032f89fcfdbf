import { useState } from 'react';
import { useSending } from '@/components/layout/useSending';
import type { TextKey } from '@/localization/texts/types';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import { type Drafts, noDrafts } from '@/state/form/form';
import type { Trigger } from '@/state/framework/createAction';
import { ownerOf, type RootState } from '@/state/rootReducer';
import { useAppSelector, useAppStore } from '@/state/store';

const draftsOf = ({ form }: RootState, idmember: number) => form.data.drafts[idmember] ?? noDrafts;

/**
 * A form that a member fills in and sends. What is written stays until it is sent, over a closed
 * page and a restart of the app too.
 */
export function useDraftForm<Name extends keyof Drafts>(
  name: Name,
  trigger: Trigger<Drafts[Name], unknown>,
  words: Record<'about' | 'sent' | 'refused', TextKey>,
) {
  const { dispatch, getState } = useAppStore();
  const idmember = useAppSelector(ownerOf) ?? 0;
  const draft = useAppSelector((state) => draftsOf(state, idmember)[name]);
  /** Is seen until the next visit, although it is no draft any more. */
  const [sent, setSent] = useState<Drafts[Name] | null>(null);
  const form = sent ?? draft;
  const keep = (next: Drafts[Name]) =>
    void dispatch(actions.form.keepDraft({ idmember, draft: { [name]: next } }));

  const { status, text, isWaiting, send } = useSending({
    trigger,
    form,
    words,
    answered() {
      setSent(form);
      // Whoever came back to the page meanwhile may have written on.
      if (draftsOf(getState(), idmember)[name] === form) keep(noDrafts[name]);
    },
  });
  useOnFocus(() => {
    if (sent) setSent(null);
  });

  return {
    draft: form,
    isSent: status === 'answered',
    isRefused: status === 'refused',
    /** How it ended, in words. */
    outcome: text,
    isWaiting,
    /** What is on its way does not change. */
    write(change: Partial<Drafts[Name]>) {
      if (isWaiting) return;
      setSent(null);
      keep({ ...form, ...change });
    },
    send: () => send(form),
  };
}
