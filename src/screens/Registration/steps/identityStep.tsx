import { PhoneField } from '@/components/MemberForm/lazyFields';
import { AuthInput } from '@/screens/Auth/frame/AuthInput';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function identityStep(wizard: Wizard) {
  const { t, params, form, change, report, next } = wizard;
  const { firstname, lastname, phone } = form;

  function goOn() {
    if (phone.number && !phone.isValid) {
      change({ phoneValid: false });
      return;
    }
    report();
    next();
  }

  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_identity_title')}
      isReady={Boolean(firstname.trim() && lastname.trim())}
      fault={form.phoneValid === false && 'common_phone_invalid'}
      onNext={goOn}
    >
      <AuthInput
        kind="firstName"
        placeholder={t('auth_identity_firstname_placeholder')}
        value={firstname}
        onChangeText={(text) => change({ firstname: text })}
      />
      <AuthInput
        kind="lastName"
        placeholder={t('auth_identity_lastname_placeholder')}
        value={lastname}
        onChangeText={(text) => change({ lastname: text })}
      />
      {params.auth_phone_switch && (
        <PhoneField
          phone={phone}
          onChange={(typed) => change({ phone: typed })}
          isValid={form.phoneValid}
        />
      )}
    </StepFrame>
  );
}
