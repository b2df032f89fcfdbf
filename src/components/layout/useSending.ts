import { useState } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';

interface Sending<Args, Answer> {
  trigger: Trigger<Args, Answer>;
  /** The fields. Once changed, they can be sent again. */
  form: object;
  /**
   * Messages for a success and a refusal. `about` is the title if the result shows over another
   * page.
   */
  words: Record<'about' | 'sent' | 'refused', TextKey>;
  /** Called even if the page was closed. */
  answered?: ((answer: Answer) => void) | undefined;
  refused?: ((message?: string) => void) | undefined;
  /** Called if no usable answer came: the server may have received the form all the same. */
  failed?: (() => void) | undefined;
}

interface Result {
  form: object;
  status: 'answered' | 'refused' | 'failed';
  text: TextKey;
}

/** Sends a form and reports the result: on its page, or over the next one if it was closed. */
export function useSending<Args, Answer>(props: Sending<Args, Answer>) {
  const { trigger, form, words } = props;
  const notice = useNotice();
  const [result, setResult] = useState<Result>();
  const request = useRequest(trigger, {
    ended(ending, isClosed) {
      const { status } = ending;
      if (status === 'ignored') return;
      const text =
        status === 'failed'
          ? failureText(ending.failure)
          : words[status === 'answered' ? 'sent' : 'refused'];
      if (isClosed) notice(text, words.about);
      else setResult({ form, status, text });
      if (status === 'answered') props.answered?.(ending.data);
    },
    refused: props.refused,
    failed: props.failed,
  });
  const current = result?.form === form ? result : undefined;

  return {
    /** The result; undefined until there is one. */
    status: current?.status,
    text: current?.text,
    isWaiting: request.isWaiting,
    send(args: Args) {
      setResult(undefined);
      void (request.send as (wanted: Args) => Promise<void>)(args);
    },
  };
}
