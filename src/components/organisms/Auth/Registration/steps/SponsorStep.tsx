import { Input } from '@/components/common/Input';
import { useTexts } from '@/localization/useTexts';
import { actions } from '@/state/domains';
import { StepFrame } from '../StepFrame';
import { useCheck } from '../useCheck';
import { useSubmission } from '../useSubmission';
import { report, useWizard } from '../wizard';

/** The last question; the account is created with the answer, or without one. */
export function SponsorStep() {
  const { t } = useTexts();
  const { form, change, code_store, step } = useWizard();
  const { sponsorCode } = form;
  const submission = useSubmission();
  const check = useCheck(actions.auth.checkSponsorCode, sponsorCode, submission.submit);
  const isWaiting = check.isWaiting || submission.isWaiting;

  function save() {
    report(step, { type: 'record' });
    check.send({ sponsor_code: sponsorCode, code_store });
  }

  function skip() {
    if (isWaiting) return;
    report(step, { type: 'override' });
    submission.submit();
  }

  return (
    <StepFrame
      title={t('auth_sponsor_title')}
      description={t('auth_sponsor_subtitle')}
      label={t('auth_sponsor_record')}
      isReady={sponsorCode.trim() !== ''}
      isWaiting={isWaiting}
      fault={check.hasFailed ? 'popup_internet' : submission.fault}
      onNext={save}
      skip={{ label: t('auth_sponsor_skip'), action: skip }}
    >
      <Input
        kind="code"
        aria-label={t('auth_sponsor_title')}
        value={sponsorCode}
        onChangeText={(text) => change({ sponsorCode: text })}
        isValid={check.isRefused ? false : null}
        feedback={t('auth_sponsor_code_feedback')}
        onReset={() => change({ sponsorCode: '' })}
        keyboardAppearance="dark"
      />
    </StepFrame>
  );
}
