import { useRef, useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';
import type { RegistrationForm } from './form';
import type { Step } from './road';

interface Question {
  value: string;
  /** What the member reads of a "no". */
  refusal: TextKey;
  form: RegistrationForm;
  step: Step;
}

/**
 * Asks the server about one field and goes on when it agrees. Its "no" stands until the field
 * changes. A "yes" that comes after anything was edited, or on another step, leads nowhere.
 */
export function useCheck<Args>(
  trigger: Trigger<Args, unknown>,
  { value, refusal, form, step }: Question,
  goOn: () => void,
) {
  const asked = useRef({ form, step, value });
  const [fault, setFault] = useState<{ value: string; text: TextKey }>();
  const { send, isWaiting } = useRequest(trigger, {
    answered() {
      if (asked.current.form === form && asked.current.step === step) goOn();
    },
    refused: () => setFault({ value: asked.current.value, text: refusal }),
    failed: (failure) => setFault({ value: asked.current.value, text: failureText(failure) }),
  });
  const current = fault?.value === value ? fault.text : undefined;

  return {
    isWaiting,
    isRefused: current === refusal,
    /** Why the member is still here. */
    fault: current,
    send(...args: Parameters<typeof send>) {
      asked.current = { form, step, value };
      setFault(undefined);
      void send(...args);
    },
  };
}
