/*
 * Asks for the first and last name and, where the company's settings want it, a telephone number.
 * Names are needed to continue; the number may stay empty but is checked once something is typed.
 * The check runs on the button and not while typing, so a half-written number is not marked too
 * early.
 */
import { useState } from 'react';
import { Input } from '@/components/common/Input';
import { useTexts } from '@/localization/useTexts';
import { PhoneField } from '../PhoneField';
import { isPhoneValid, type Phone } from '../phone';
import { StepFrame } from '../StepFrame';
import { report, useWizard } from '../wizard';

export function IdentityStep() {
  const { t } = useTexts();
  const { params, form, change, step, next } = useWizard();
  const { firstname, lastname, phone } = form;
  /** Stays wrong until it is changed. */
  const [wrong, setWrong] = useState<Phone | null>(null);

  function goOn() {
    // An empty number passes. One that still starts with a plus does not: typePhone leaves the
    // plus on only when it could not split off a valid number.
    if (phone.number && !isPhoneValid(phone)) {
      // Keeps the object itself. The field is wrong as long as the form holds this same object,
      // and an edit replaces it.
      setWrong(phone);
      return;
    }
    // Reached only with an acceptable number, so a refused press is not reported.
    report(step);
    next();
  }

  return (
    <StepFrame
      title={t('auth_identity_title')}
      isReady={Boolean(firstname.trim() && lastname.trim())}
      onNext={goOn}
    >
      <Input
        kind="firstName"
        placeholder={t('auth_identity_firstname_placeholder')}
        value={firstname}
        onChangeText={(text) => change({ firstname: text })}
        keyboardAppearance="dark"
      />
      <Input
        kind="lastName"
        placeholder={t('auth_identity_lastname_placeholder')}
        value={lastname}
        onChangeText={(text) => change({ lastname: text })}
        keyboardAppearance="dark"
      />
      {params.auth_phone_switch && (
        <PhoneField
          phone={phone}
          onChange={(typed) => change({ phone: typed })}
          isValid={phone !== wrong}
        />
      )}
    </StepFrame>
  );
}
