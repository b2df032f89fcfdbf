import { useState } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useOnFocus } from '@/navigation/useOnFocus';
import { actions } from '@/state/domains';
import { type Drafts, noDrafts } from '@/state/form/form';
import type { Trigger } from '@/state/framework/createAction';
import type { Ending } from '@/state/framework/operation';
import { useAppStore } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/** What the member reads once the server has taken it, or said no. */
type Words = Record<'sent' | 'refused', TextKey>;

/**
 * A form that a member fills in and sends. What is written stays until it is sent, over a closed
 * page and a restart of the app too; how the sending ended is told on the page, or over the next one.
 */
export function useWriting<Name extends keyof Drafts>(
  name: Name,
  trigger: Trigger<Drafts[Name], unknown>,
  words: Words,
) {
  const { dispatch, getState } = useAppStore();
  const notice = useNotice();
  const [draft, setDraft] = useState(() => getState().form.data.drafts[name]);
  const [outcome, setOutcome] = useState<TextKey | null>(null);
  const isSent = outcome === words.sent;

  const keep = (next: Drafts[Name]) => void dispatch(actions.form.keepDraft({ [name]: next }));

  /** Gives what the member is to read. */
  function settle(ending: Ending<unknown>): TextKey | null {
    if (ending.status === 'left') return null;
    if (ending.status === 'failed') return failureText(ending.failure);
    if (ending.status === 'refused') return words.refused;
    keep(noDrafts[name]);
    return words.sent;
  }

  const request = useRequest(trigger, {
    ended(ending, isClosed) {
      const text = settle(ending);
      if (text && isClosed) notice(text);
      setOutcome(text);
    },
  });

  // What was sent is done with at the next visit.
  useOnFocus(() => {
    if (!isSent) return;
    setDraft(noDrafts[name]);
    setOutcome(null);
  });

  return {
    draft,
    isSent,
    isRefused: outcome === words.refused,
    /** How it ended; null before. */
    outcome,
    isWaiting: request.isWaiting,
    write(change: Partial<Drafts[Name]>) {
      const next = { ...draft, ...change };
      setDraft(next);
      setOutcome(null);
      keep(next);
    },
    send() {
      setOutcome(null);
      void request.send(...([draft] as never));
    },
  };
}
