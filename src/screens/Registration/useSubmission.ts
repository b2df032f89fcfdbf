import { useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { CurrentMember } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { passwordOf, type RegistrationForm } from './form';
import { completionOf, registrationOf } from './requests';

/** Sends the whole form. A success needs no reaction: the app takes the place of the steps. */
export function useSubmission(
  form: RegistrationForm,
  member: CurrentMember | null,
  idstore: number | undefined,
) {
  const [fault, setFault] = useState<{ form: RegistrationForm; text: TextKey }>();
  /** The last attempt has brought no answer: the server may have taken it all the same. */
  const [isInDoubt, setIsInDoubt] = useState(false);
  const reactions: Parameters<typeof useRequest<unknown, unknown>>[1] = {
    refused() {
      setIsInDoubt(false);
      setFault({ form, text: 'auth_pseudo_register_feedback' });
    },
    failed(failure) {
      setIsInDoubt(true);
      setFault({ form, text: failureText(failure) });
    },
  };
  const register = useRequest(actions.auth.register, reactions);
  const complete = useRequest(actions.auth.patchMember, reactions);
  const login = useRequest(actions.auth.login, {
    ...reactions,
    answered({ isAuthenticated }) {
      if (!isAuthenticated) send();
    },
    refused: send,
  });

  function send() {
    if (member) void complete.send(completionOf(form, member));
    else void register.send(registrationOf(form));
  }

  const forgive = () => setFault(undefined);

  function submit() {
    forgive();
    const password = passwordOf(form.password);
    // A second account would be refused: its e-mail address and user name are taken, by the first.
    if (isInDoubt && password) {
      void login.send({ email: form.email, password, idstore, fromRegistration: !member });
    } else send();
  }

  return {
    submit,
    /** Something else is tried first. */
    forgive,
    isInDoubt,
    isWaiting: register.isWaiting || complete.isWaiting || login.isWaiting,
    /** Why it did not work; an edited form has not been tried yet. */
    fault: fault?.form === form ? fault.text : undefined,
  };
}
