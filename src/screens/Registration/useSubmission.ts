import { useRef, useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { Failure } from '@/services/failure';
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
  /** What was sent and has brought no answer: the server may have taken it all the same. */
  const [doubtful, setDoubtful] = useState<RegistrationForm>();
  const sent = useRef(form);
  /** By an earlier attempt. */
  const isCreated = useRef(false);
  const reactions = {
    refused: () => setFault({ form, text: 'auth_pseudo_register_feedback' }),
    failed(failure: Failure) {
      setDoubtful(sent.current);
      setFault({ form, text: failureText(failure) });
    },
  };
  const complete = useRequest(actions.auth.patchMember, reactions);
  const register = useRequest(actions.auth.register, {
    ...reactions,
    refused() {
      setDoubtful(undefined);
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
    const password = doubtful && passwordOf(doubtful.password);
    // The first try may have created the account: sign in to it.
    if (password) {
      const { email } = doubtful;
      // What was corrected since has to arrive before the app opens.
      const completes = doubtful !== form;
      void login.send({ email, password, idstore, fromRegistration: !member, completes });
    } else send();
  }

  return {
    submit,
    /** Something else is tried first. */
    clearFault,
    doubtful,
    isWaiting: register.isWaiting || complete.isWaiting || login.isWaiting,
    /** Why it did not work; an edited form has not been tried yet. */
    fault: fault?.form === form ? fault.text : undefined,
  };
}
