import { AuthInput } from '@/screens/Auth/frame/AuthInput';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

/** The last question; the account is created with the answer, or without one. */
export function sponsorStep(wizard: Wizard) {
  const { t, form, change, code_store, report, sponsorCheck, submission } = wizard;
  const { sponsorCode } = form;

  function save() {
    report({ type: 'record' });
    sponsorCheck.send({ sponsor_code: sponsorCode.trim(), code_store });
  }

  function skip() {
    if (submission.isWaiting) return;
    report({ type: 'override' });
    // Its answer would send the form again.
    sponsorCheck.drop();
    submission.submit();
  }

  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_sponsor_title')}
      description={t('auth_sponsor_subtitle')}
      label={t('auth_sponsor_record')}
      isReady={sponsorCode.trim() !== ''}
      isWaiting={sponsorCheck.isWaiting}
      fault={sponsorCheck.fault}
      onNext={save}
      skip={{ label: t('auth_sponsor_skip'), action: skip }}
    >
      <AuthInput
        kind="code"
        aria-label={t('auth_sponsor_title')}
        placeholder={t('auth_sponsor_placeholder')}
        value={sponsorCode}
        onChangeText={(text) => change({ sponsorCode: text })}
        isValid={sponsorCheck.isRefused ? false : null}
        onReset={() => change({ sponsorCode: '' })}
      />
    </StepFrame>
  );
}
