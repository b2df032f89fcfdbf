import { useRef, useState } from 'react';
import type { Trigger } from '@/state/framework/domain';
import { useRequest } from '@/state/useRequest';
import { useWizard } from './wizard';

/**
 * Asks the server about one field and goes on when it agrees. Its "no" stands until the field
 * changes. An answer that comes after anything was edited leads nowhere: it is about another form.
 */
export function useCheck<Args>(trigger: Trigger<Args, unknown>, value: string, goOn: () => void) {
  const { form } = useWizard();
  const asked = useRef({ form, value });
  const [fault, setFault] = useState<{ value: string; isRefused: boolean }>();
  const { send, isWaiting } = useRequest(trigger, {
    answered: () => {
      if (asked.current.form === form) goOn();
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
      asked.current = { form, value };
      setFault(undefined);
      void send(...args);
    },
  };
}
