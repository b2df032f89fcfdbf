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
  const { trigger, form, words, disabled, answered, refused, failed } = props;
  const { t } = useTexts();
  const { status, text, isWaiting, send } = useSending({
    trigger,
    form,
    words: { about: words.about, sent: words.told, refused: 'common_error' },
    answered,
    refused,
    failed,
  });
  const isSent = status === 'answered';

  function submit() {
    if (!isWaiting && !isSent && props.isSendable?.() !== false) send(props.argsOf());
  }

  const word = status ? (isSent ? words.sent : words.again) : words.send;
  const button: DockedButtonConfig = {
    label: t(word),
    action: isSent ? props.leave : submit,
    disabled: disabled && !isSent,
    loading: isWaiting,
    outcome: status === 'failed' && text ? { text: t(text), isGood: false } : undefined,
  };
  /**
   * `submit`: for the return key, which never leaves. `isValid`: what the server has said of the form,
   * null before it has.
   */
  return { button, submit, isValid: status && status !== 'failed' ? isSent : null };
}
