import { useRef, useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Trigger } from '@/state/framework/createAction';
import { useRequest } from '@/state/useRequest';
import type { RegistrationForm } from './form';
import type { Step } from './road';

interface Place {
  form: RegistrationForm;
  step: Step;
}

/**
 * Asks the server about one field and goes on when it agrees. Its "no" stands until the field
 * changes. A "yes" that comes after anything was edited, or on another step, leads nowhere.
 */
export function useCheck<Args>(
  trigger: Trigger<Args, unknown>,
  value: string,
  { form, step }: Place,
  goOn: () => void,
) {
  const asked = useRef({ form, step, value });
  const [fault, setFault] = useState<{ value: string; failure?: TextKey }>();
  const { send, isWaiting } = useRequest(trigger, {
    answered() {
      if (asked.current.form === form && asked.current.step === step) goOn();
    },
    refused: () => setFault({ value: asked.current.value }),
    failed: (failure) => setFault({ value: asked.current.value, failure: failureText(failure) }),
  });
  const current = fault?.value === value ? fault : undefined;

  return {
    isWaiting,
    isRefused: current !== undefined && !current.failure,
    /** Why no answer came. */
    failure: current?.failure,
    send(...args: Parameters<typeof send>) {
      asked.current = { form, step, value };
      setFault(undefined);
      void send(...args);
    },
  };
}
