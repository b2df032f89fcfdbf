import { useRef, useState } from 'react';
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
  const [fault, setFault] = useState<{ value: string; isRefused: boolean }>();
  const { send, isWaiting } = useRequest(trigger, {
    answered() {
      if (asked.current.form === form && asked.current.step === step) goOn();
    },
    refused: () => setFault({ value: asked.current.value, isRefused: true }),
    failed: () => setFault({ value: asked.current.value, isRefused: false }),
  });
  const current = fault?.value === value ? fault : undefined;

  return {
    isWaiting,
    isRefused: current?.isRefused === true,
    /** No answer came. */
    hasFailed: current?.isRefused === false,
    send(...args: Parameters<typeof send>) {
      asked.current = { form, step, value };
      setFault(undefined);
      void send(...args);
    },
  };
}
