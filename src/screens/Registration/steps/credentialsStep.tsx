import { AuthInput } from '@/screens/Auth/frame/AuthInput';
import { hasFixedEmail, passwordFault, type RegistrationForm } from '../form';
import { LanguageField } from '../LanguageField';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function credentialsStep(wizard: Wizard) {
  const { t, params, member, form, change, code_store, report, next } = wizard;
  const { emailCheck, submission } = wizard;
  const { email, password, passwordValid } = form;
  const isFixed = hasFixedEmail(params.credentials);
  const isOwn = member?.email?.toLowerCase() === email.toLowerCase();

  function goOn() {
    report();
    if (passwordFault(password)) change({ passwordValid: false });
    // An earlier attempt without an answer may have created this account, with this address.
    else if (isOwn || submission.unansweredForm?.email === email) next();
    else emailCheck.send({ email, code_store });
  }

  function type(typed: Partial<RegistrationForm['password']>) {
    change({ password: { ...password, ...typed } });
  }
  const empty = () => type({ base: '', confirm: '' });

  return (
    <StepFrame
      wizard={wizard}
      title={t(member ? 'auth_credentials_title_pre_registration' : 'auth_credentials_title')}
      isReady={Boolean(email && password.base && password.confirm)}
      isWaiting={emailCheck.isWaiting}
      fault={(passwordValid === false && passwordFault(password)) || emailCheck.fault}
      onNext={goOn}
    >
      <AuthInput
        kind="email"
        placeholder={t('auth_credentials_email_placeholder')}
        value={email}
        onChangeText={(text) => change({ email: text.trim() })}
        editable={!isFixed}
        backgroundColor={isFixed ? 'transparent' : undefined}
        isValid={emailCheck.isRefused ? false : null}
        onReset={() => change({ email: '' })}
      />
      <AuthInput
        kind="newPassword"
        placeholder={t('auth_credentials_password_placeholder')}
        value={password.base}
        onChangeText={(text) => type({ base: text })}
        isValid={passwordValid}
        onReset={empty}
      />
      <AuthInput
        kind="newPassword"
        placeholder={t('auth_credentials_password_confirm_placeholder')}
        value={password.confirm}
        onChangeText={(text) => type({ confirm: text })}
        isValid={passwordValid}
        onReset={empty}
      />
      <LanguageField wizard={wizard} />
    </StepFrame>
  );
}
