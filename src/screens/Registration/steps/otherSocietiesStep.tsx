import { CompaniesField } from '@/components/MemberForm/CompaniesField';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function otherSocietiesStep(wizard: Wizard) {
  const { t, form, change } = wizard;
  return (
    <StepFrame wizard={wizard} title={t('auth_societies_title')}>
      <CompaniesField
        chosen={form.posOtherSociety}
        onChange={(posOtherSociety) => change({ posOtherSociety })}
        placeholder={t('auth_society_placeholder')}
        search={wizard}
      />
    </StepFrame>
  );
}
