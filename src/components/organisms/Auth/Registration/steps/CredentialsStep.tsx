/*
 * Collects an e-mail address, a password typed twice and a language. Pressing the button first
 * judges the password on the device; only then is the address sent to the server, unless it is the
 * one already on record for this member. The values live in the wizard's form, while this
 * component remembers just the password that was refused.
 */
import { useState } from 'react';
import { Input } from '@/components/common/Input';
import { useTexts } from '@/localization/useTexts';
import { actions } from '@/state/domains';
import { hasFixedEmail, isPasswordValid, type RegistrationForm } from '../form';
import { LanguageSelect } from '../LanguageSelect';
import { StepFrame } from '../StepFrame';
import { useCheck } from '../useCheck';
import { report, useWizard } from '../wizard';

export function CredentialsStep() {
  const { t } = useTexts();
  const { params, member, form, change, code_store, step, next } = useWizard();
  const { email, password } = form;
  /** Stays wrong until either field is changed. */
  const [wrong, setWrong] = useState<RegistrationForm['password'] | null>(null);
  // The check is given next, which is why goOn does not call it after sending: the step has to
  // wait for the answer.
  const check = useCheck(actions.auth.checkEmail, email, next);
  // Compared without regard to case. Without a member, or without an address on record, the left
  // side is undefined and never equals the text, so the address gets checked.
  const isOwn = member?.email?.toLowerCase() === email.toLowerCase();
  // Compares objects, not their text. Each edit builds a new password object, so one keystroke in
  // either field clears the mark from both, even if the text ends up the same as before.
  const judged = password === wrong ? false : null;

  // Three outcomes: a bad password is marked and nothing is sent, the member's own address goes
  // straight on, and another address is sent to be checked.
  function goOn() {
    report(step);
    if (!isPasswordValid(password)) setWrong(password);
    else if (isOwn) next();
    else check.send({ email, code_store });
  }

  // Merges into the password as last drawn, so that changing one field keeps the other.
  function type(changes: Partial<RegistrationForm['password']>) {
    change({ password: { ...password, ...changes } });
  }
  // Clears both fields in one call. Two calls would each start from the same old password, and the
  // second would bring back what the first had emptied.
  const empty = () => type({ base: '', confirm: '' });

  return (
    <StepFrame
      title={t(member ? 'auth_credentials_title_pre_registration' : 'auth_credentials_title')}
      isReady={Boolean(email && password.base && password.confirm)}
      isWaiting={check.isWaiting}
      fault={check.hasFailed && 'popup_internet'}
      onNext={goOn}
    >
      <Input
        kind="email"
        placeholder={t('auth_credentials_email_placeholder')}
        value={email}
        onChangeText={(text) => change({ email: text.trim() })}
        editable={!hasFixedEmail(params.credentials)}
        isValid={check.isRefused ? false : null}
        feedback={t('auth_credentials_email_feedback')}
        onReset={() => change({ email: '' })}
        keyboardAppearance="dark"
      />
      <Input
        kind="newPassword"
        placeholder={t('auth_credentials_password_placeholder')}
        value={password.base}
        onChangeText={(text) => type({ base: text.trim() })}
        isValid={judged}
        onReset={empty}
        keyboardAppearance="dark"
      />
      <Input
        kind="newPassword"
        placeholder={t('auth_credentials_password_confirm_placeholder')}
        value={password.confirm}
        onChangeText={(text) => type({ confirm: text.trim() })}
        isValid={judged}
        feedback={t('auth_credentials_password_feedback')}
        onReset={empty}
        keyboardAppearance="dark"
      />
      <LanguageSelect />
    </StepFrame>
  );
}
