import { JobSelect } from '../JobSelect';
import { LanguageField } from '../LanguageField';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

/** Language and job, which single sign-on doesn't provide. */
export function languageStep(wizard: Wizard) {
  const { t, form, jobs, next } = wizard;
  return (
    <StepFrame
      wizard={wizard}
      title={t('auth_sso_langue_title')}
      isReady={Boolean(form.language || form.job) || jobs.length === 0}
      onNext={next}
    >
      <LanguageField wizard={wizard} />
      <JobSelect wizard={wizard} />
    </StepFrame>
  );
}
