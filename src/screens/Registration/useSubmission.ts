import { useRef, useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Failure } from '@/services/failure';
import type { CurrentMember } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { passwordOf, type RegistrationForm } from './form';
import { completionOf, registrationOf } from './requests';

/** Sends the whole form. Nothing to do after a success: the signed-in app replaces the steps. */
export function useSubmission(
  form: RegistrationForm,
  member: CurrentMember | null,
  idstore: number | undefined,
) {
  const [fault, setFault] = useState<{ form: RegistrationForm; text: TextKey }>();
  /** The form of an attempt without an answer: the server may have accepted it. */
  const [unansweredForm, setUnansweredForm] = useState<RegistrationForm>();
  const sent = useRef(form);
  /** Whether an earlier attempt has created the account. */
  const isCreated = useRef(false);
  const reactions = {
    refused: () => setFault({ form, text: 'auth_pseudo_register_feedback' }),
    failed(failure: Failure) {
      setUnansweredForm(sent.current);
      setFault({ form, text: failureText(failure) });
    },
  };
  const complete = useRequest(actions.auth.patchMember, reactions);
  const register = useRequest(actions.auth.register, {
    ...reactions,
    refused() {
      setUnansweredForm(undefined);
      reactions.refused();
    },
  });
  const login = useRequest(actions.auth.login, {
    ...reactions,
    answered({ isAuthenticated }) {
      if (isAuthenticated) return;
      isCreated.current = true;
      send();
    },
    refused: send,
  });

  function send() {
    sent.current = form;
    if (member) void complete.send(completionOf(form, member));
    else if (isCreated.current) void complete.send({ ...registrationOf(form), completes: true });
    else void register.send(registrationOf(form));
  }

  const clearFault = () => setFault(undefined);

  function submit() {
    clearFault();
    const password = unansweredForm && passwordOf(unansweredForm.password);
    // The first try may have created the account: sign in to it.
    if (password) {
      const { email } = unansweredForm;
      // Changes made since then must be saved before the app opens.
      const completes = unansweredForm !== form;
      void login.send({ email, password, idstore, fromRegistration: !member, completes });
    } else send();
  }

  return {
    submit,
    clearFault,
    unansweredForm,
    isWaiting: register.isWaiting || complete.isWaiting || login.isWaiting,
    /** Why sending has failed. Undefined once the form has been edited. */
    fault: fault?.form === form ? fault.text : undefined,
  };
}
