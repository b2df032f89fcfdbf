import { useState } from 'react';
import { announce } from '@/components/common/LiveRegion';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Trigger } from '@/state/framework/createAction';
import type { DockedButtonConfig } from './DockedButton';
import { useSending } from './useSending';

export interface FormProps<Fields, Args> {
  initial: Fields;
  /** Sends the form. */
  trigger: Trigger<Args, unknown>;
  /** Arguments of the request; null while something is missing. */
  argsOf: (form: Fields) => Args | null;
  /** Button labels; `about` and `notice` are shown if the page was closed. */
  words: Record<'send' | 'sent' | 'again' | 'about' | 'notice', TextKey>;
  /** What the button does after a success. */
  leave: () => void;
  /** A last check before sending. */
  isSendable?: (form: Fields) => boolean;
  /** The endings are called even if the page was closed. */
  answered?: (sent: Fields) => void;
  refused?: (sent: Fields, message?: string) => void;
  /** Called if no usable answer came: the server may have received the form all the same. */
  failed?: (sent: Fields) => void;
}

/**
 * A form and its docked button, which sends it, then leads on or tries again. Until the answer is in,
 * the whole page is read-only.
 *
 *     const { form, change, button } = useForm({ initial, trigger: actions.auth.addMember, … });
 *     <AppLayout semiButtonConfig={button}>
 */
export function useForm<Fields extends object, Args>(props: FormProps<Fields, Args>) {
  const { trigger, words } = props;
  const { t } = useTexts();
  const [form, setForm] = useState(props.initial);
  const args = props.argsOf(form);
  const { status, text, isWaiting, send } = useSending({
    trigger,
    form,
    words: { about: words.about, sent: words.notice, refused: 'common_error' },
    answered() {
      // Phones don't read out the button's new label by themselves; browsers do.
      announce(t(words.sent));
      props.answered?.(form);
    },
    refused: (message) => props.refused?.(form, message),
    failed: () => props.failed?.(form),
  });
  const isSent = status === 'answered';

  /** Also called by the return key, which must not leave the page. */
  function submit() {
    if (args && !isWaiting && !isSent && props.isSendable?.(form) !== false) send(args);
  }

  const button: DockedButtonConfig = {
    label: t(words[isSent ? 'sent' : status ? 'again' : 'send']),
    action: isSent ? props.leave : submit,
    disabled: !args,
    isSending: isWaiting,
    outcome: status === 'failed' && text ? { text: t(text), isGood: false } : undefined,
  };
  return {
    form,
    change(next: Fields) {
      if (!isWaiting) setForm(next);
    },
    button,
    submit,
    isWaiting,
    isSent,
    isRefused: status === 'refused',
  };
}
