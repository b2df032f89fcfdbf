import { JobSelect } from '../JobSelect';
import { LanguageField } from '../LanguageField';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

/** What the company's own sign-in does not know of a member. */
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
