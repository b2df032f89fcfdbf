import { useState } from 'react';
import { inWords } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { CurrentMember } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import type { RegistrationForm } from './form';
import { completionOf, registrationOf } from './requests';

/** Sends the whole form. A success needs no reaction: the app takes the place of the steps. */
export function useSubmission(form: RegistrationForm, member: CurrentMember | null) {
  const [fault, setFault] = useState<{ form: RegistrationForm; text: TextKey }>();
  const reactions = {
    ...inWords((text) => setFault({ form, text }), 'auth_pseudo_register_feedback'),
  };
  const register = useRequest(actions.auth.register, reactions);
  const complete = useRequest(actions.auth.patchMember, reactions);

  const forgive = () => setFault(undefined);

  function submit() {
    forgive();
    if (member) void complete.send(completionOf(form, member));
    else void register.send(registrationOf(form));
  }

  return {
    submit,
    /** Something else is tried first. */
    forgive,
    isWaiting: register.isWaiting || complete.isWaiting,
    /** Why it did not work; an edited form has not been tried yet. */
    fault: fault?.form === form ? fault.text : undefined,
  };
}
