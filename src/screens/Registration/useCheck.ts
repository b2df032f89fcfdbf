import { useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';
import type { RegistrationForm } from './form';
import type { Step } from './stepsOf';

interface Question {
  value: string;
  /** Message if the server refuses the value. */
  refusal: TextKey;
  form: RegistrationForm;
  step: Step;
}

/**
 * Has the server check one field, and goes on if it agrees. A refusal is shown until the field
 * changes. The answer is ignored if the form or the step has changed meanwhile.
 */
export function useCheck<Args>(
  trigger: Trigger<Args, unknown>,
  { value, refusal, form, step }: Question,
  goOn: () => void,
) {
  const [asked, setAsked] = useState({ form, step, value });
  const isAwaited = asked.form === form && asked.step === step;
  const [fault, setFault] = useState<{ value: string; text: TextKey }>();
  const { send, isWaiting, drop } = useRequest(trigger, {
    answered() {
      if (isAwaited) goOn();
    },
    refused: () => setFault({ value: asked.value, text: refusal }),
    failed: (failure) => setFault({ value: asked.value, text: failureText(failure) }),
  });
  const current = fault?.value === value ? fault.text : undefined;

  return {
    isWaiting: isWaiting && isAwaited,
    isRefused: current === refusal,
    /** Why the check was refused or has failed. */
    fault: current,
    drop,
    send(...args: Parameters<typeof send>) {
      if (!isAwaited) drop();
      setAsked({ form, step, value });
      setFault(undefined);
      void send(...args);
    },
  };
}
