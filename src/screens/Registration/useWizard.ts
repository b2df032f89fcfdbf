import { useReducer, useState } from 'react';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import type { RegistrationParams } from '@/screens/Auth/params';
import { newcomerSelector, selectLaunch, storeSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { useMount } from '@/utils/useMount';
import { changeForm, emptyForm, usernameOf } from './form';
import { stepsOf } from './stepsOf';
import { useCheck } from './useCheck';
import { useSteps } from './useSteps';
import { useSubmission } from './useSubmission';
import { useWorkplaces } from './useWorkplaces';

/** The known member, if any, and the steps. Both stay the same while the steps are open. */
function useMode({ newRegister, is_sso, auth_socity_switch }: RegistrationParams) {
  const known = useAppSelector(newcomerSelector);
  const settings = useAppSelector(storeSelector)?.settings;
  const [mode] = useState(() => {
    const member = newRegister ? null : known;
    const steps = stepsOf({
      isNew: !member,
      isSSO: Boolean(is_sso),
      choosesCompany: Boolean(auth_socity_switch),
      hasSponsors: Boolean(settings?.toolbox.available.sponsor),
    });
    return { member, steps };
  });
  // A browser's Forward can reopen a cancelled completion: nobody is signed in for it, so go back.
  useMount(() => {
    if (!newRegister && !mode.member) back();
  });
  return mode;
}

/** Everything that the steps read and do. */
export function useWizard(params: RegistrationParams) {
  const { t } = useTexts();
  const { member, steps } = useMode(params);
  const company = useAppSelector(storeSelector);
  const languages = company?.languages ?? [];
  const { lang } = useAppSelector(selectLaunch);
  const isAdding = useAppSelector(({ auth }) => auth.data.accountChange !== null);
  const [form, change] = useReducer(changeForm, null, () => {
    // `lang` is the open account's language, which this company may not offer.
    const isOffered = isAdding && languages.some(({ locale }) => locale === lang);
    return emptyForm(member, params.credentials, isOffered ? lang : null);
  });
  const stepper = useSteps(steps, () => {
    // After leaving the step with an empty user name, propose one again.
    if (form.username === '') change({ username: null });
  });
  const places = useWorkplaces(company?.code ?? '', form);
  const submission = useSubmission(form, member, company?.id);
  const current = { form, step: stepper.step };
  const { checkEmail, checkUsername, checkSponsorCode } = actions.auth;
  const username = usernameOf(form, member);
  const accept = stepper.nextStep ? stepper.next : submission.submit;

  return {
    t,
    params,
    company,
    code_store: company?.code ?? '',
    languages,
    jobs: company?.jobs ?? [],
    /** The company's word for a shop. */
    shopWord: company?.language_settings?.store.sng || t('auth_step_workplace'),
    member,
    form,
    change,
    username,
    ...stepper,
    ...places,
    submission,
    /** Goes on from the user name: to the sponsor step, or sends the form. */
    accept,
    emailCheck: useCheck(
      checkEmail,
      { ...current, value: form.email, refusal: 'auth_credentials_email_feedback' },
      stepper.next,
    ),
    usernameCheck: useCheck(
      checkUsername,
      { ...current, value: username, refusal: 'auth_pseudo_username_feedback' },
      accept,
    ),
    sponsorCheck: useCheck(
      checkSponsorCode,
      { ...current, value: form.sponsorCode, refusal: 'auth_sponsor_code_feedback' },
      submission.submit,
    ),
  };
}

export type Wizard = ReturnType<typeof useWizard>;
