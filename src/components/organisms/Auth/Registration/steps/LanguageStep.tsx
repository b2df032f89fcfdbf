import { useTexts } from '@/localization/useTexts';
import { JobSelect } from '../JobSelect';
import { LanguageSelect } from '../LanguageSelect';
import { StepFrame } from '../StepFrame';
import { useWizard } from '../wizard';

/** What the company's own sign-in does not know of a member. */
export function LanguageStep() {
  const { t } = useTexts();
  const { form, next } = useWizard();
  return (
    <StepFrame
      title={t('auth_sso_langue_title')}
      isReady={Boolean(form.language || form.job)}
      onNext={next}
    >
      <LanguageSelect />
      <JobSelect />
    </StepFrame>
  );
}
