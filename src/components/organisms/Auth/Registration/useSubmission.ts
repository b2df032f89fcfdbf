import { useState } from 'react';
import type { TextKey } from '@/localization/texts/types';
import { actions } from '@/state/domains';
import { useRequest } from '@/state/useRequest';
import { completionOf, registrationOf } from './requests';
import { useWizard } from './wizard';

/** Sends the whole form. A success needs no reaction: the app takes the place of these steps. */
export function useSubmission() {
  const { form, member } = useWizard();
  const [fault, setFault] = useState<TextKey | null>(null);
  const reactions = {
    refused: () => setFault('auth_pseudo_register_feedback'),
    failed: () => setFault('popup_internet'),
  };
  const register = useRequest(actions.auth.register, reactions);
  const complete = useRequest(actions.auth.patchMember, reactions);

  function submit() {
    setFault(null);
    if (member) void complete.send(completionOf(form, member));
    else void register.send(registrationOf(form));
  }

  return { submit, fault, isWaiting: register.isWaiting || complete.isWaiting };
}
