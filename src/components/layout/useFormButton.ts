import { useRef, useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';
import type { DockedButtonConfig } from './DockedButton';

type Send<Args> = (args: Args) => Promise<void>;

interface FormButton<Args, Answer> {
  /** Sends the form. */
  trigger: Trigger<Args, Answer>;
  /** What the member has filled in. The button speaks of this very form: a changed one can be sent. */
  form: object;
  argsOf: () => Args;
  words: Record<'send' | 'sent' | 'again', TextKey>;
  /** What the button does once all is sent. */
  leave: () => void;
  disabled?: boolean;
  /** Holds the form back. */
  isSendable?: () => boolean;
  answered?: (answer: Answer) => void;
  refused?: (message?: string) => void;
}

/**
 * The docked button of a form: it sends, then leads on or tries again, and says why. Nothing that
 * was filled in is lost.
 *
 *     const { button } = useFormButton({ trigger: actions.auth.addMember, form, … });
 *     <AppLayout semiButtonConfig={button}>
 */
export function useFormButton<Args, Answer>(props: FormButton<Args, Answer>) {
  const { form, words, disabled } = props;
  const { t } = useTexts();
  const sent = useRef(form);
  const [ending, setEnding] = useState<{
    form: object;
    is: 'answered' | 'refused' | 'failed';
    fault?: TextKey | undefined;
  }>();
  const request = useRequest(props.trigger, {
    answered(answer) {
      setEnding({ form: sent.current, is: 'answered' });
      props.answered?.(answer);
    },
    refused(message) {
      setEnding({ form: sent.current, is: 'refused' });
      props.refused?.(message);
    },
    failed: (failure) =>
      setEnding({ form: sent.current, is: 'failed', fault: failureText(failure) }),
  });
  const current = ending?.form === form ? ending : undefined;
  const isSent = current?.is === 'answered';

  function send() {
    if (props.isSendable?.() === false) return;
    sent.current = form;
    setEnding(undefined);
    void (request.send as Send<Args>)(props.argsOf());
  }

  const word = current ? (isSent ? words.sent : words.again) : words.send;
  const button: DockedButtonConfig = {
    label: t(word),
    action: isSent ? props.leave : send,
    disabled: disabled && !isSent,
    loading: request.isWaiting,
    outcome: current?.fault && { text: t(current.fault), isGood: false },
  };
  /** `isValid`: what the server has said of the form, null before it has. */
  return { button, isValid: current && current.is !== 'failed' ? isSent : null };
}
