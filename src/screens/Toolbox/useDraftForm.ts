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

/** A form whose draft is saved until it has been sent, even if the page or the app closes. */
export function useDraftForm<Name extends keyof Drafts>(
  name: Name,
  trigger: Trigger<Drafts[Name], unknown>,
  words: Record<'about' | 'sent' | 'refused', TextKey>,
) {
  const { dispatch, getState } = useAppStore();
  const idmember = useAppSelector(ownerOf) ?? 0;
  const draft = useAppSelector((state) => draftsOf(state, idmember)[name]);
  /** The form just sent, shown until the next visit. */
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
      // Keep the draft if the member has reopened the page and changed it.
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
    /** The key of the text that says whether it was sent. */
    outcome: text,
    isWaiting,
    /** Ignored while the form is being sent. */
    write(change: Partial<Drafts[Name]>) {
      if (isWaiting) return;
      setSent(null);
      keep({ ...form, ...change });
    },
    send: () => send(form),
  };
}
