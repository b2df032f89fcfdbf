import { useRef } from 'react';
import { tellPhone } from '@/components/common/Spoken';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { Trigger } from '@/state/framework/createAction';
import type { DockedButtonConfig } from './DockedButton';
import { useSending } from './useSending';

interface FormButton<Args, Answer> {
  /** Sends the form. */
  trigger: Trigger<Args, Answer>;
  /** What the member has filled in. The button speaks of this very form: a changed one can be sent. */
  form: object;
  argsOf: () => Args;
  /** The button's, and what is `told` of a success, `about` what, when the page was closed meanwhile. */
  words: Record<'send' | 'sent' | 'again' | 'about' | 'told', TextKey>;
  /** What the button does once all is sent. */
  leave: () => void;
  disabled?: boolean;
  /** Holds the form back. */
  isSendable?: () => boolean;
  /** Also after the page was closed. */
  answered?: (answer: Answer) => void;
  refused?: (message?: string) => void;
  /** It may have arrived all the same. */
  failed?: () => void;
}

/**
 * The docked button of a form: it sends, then leads on or tries again, and says why. Nothing that
 * was filled in is lost.
 *
 *     const { button } = useFormButton({ trigger: actions.auth.addMember, form, … });
 *     <AppLayout semiButtonConfig={button}>
 */
export function useFormButton<Args, Answer>(props: FormButton<Args, Answer>) {
  const { trigger, form, words, disabled } = props;
  const { t } = useTexts();
  /** The form on its way, and a changed one that was to follow it meanwhile. */
  const onWay = useRef<object>(undefined);
  const next = useRef<object>(undefined);
  const { status, text, isWaiting, send } = useSending({
    trigger,
    form,
    words: { about: words.about, sent: words.told, refused: 'common_error' },
    answered(answer) {
      const isOther = onWay.current !== form;
      onWay.current = undefined;
      // The button says so by its new words, which browsers read out.
      tellPhone(t(words.sent));
      props.answered?.(answer);
      if (isOther && next.current === form) start();
    },
    refused(message) {
      onWay.current = undefined;
      props.refused?.(message);
    },
    failed() {
      onWay.current = undefined;
      props.failed?.();
    },
  });
  const isSent = status === 'answered';

  function start() {
    if (props.isSendable?.() === false) return;
    onWay.current = form;
    next.current = undefined;
    send(props.argsOf());
  }

  function submit() {
    if (onWay.current) next.current = form;
    else if (!isSent) start();
  }

  const word = status ? (isSent ? words.sent : words.again) : words.send;
  const button: DockedButtonConfig = {
    label: t(word),
    action: isSent ? props.leave : submit,
    disabled: disabled && !isSent,
    loading: isWaiting,
    outcome: status === 'failed' && text ? { text: t(text), isGood: false } : undefined,
  };
  const isValid = status && status !== 'failed' ? isSent : null;
  /**
   * `submit`: for the return key, which never leaves. `isValid`: what the server has said of the form,
   * null before it has. `isOnWay`: this very form was sent, and no answer has come yet.
   */
  return { button, submit, isValid, isOnWay: () => onWay.current === form };
}
