import { AvatarField } from '../AvatarField';
import { StepFrame } from '../StepFrame';
import type { Wizard } from '../useWizard';

export function avatarStep(wizard: Wizard) {
  const { t, form, change } = wizard;
  return (
    <StepFrame wizard={wizard} title={t('auth_avatar_title')}>
      <AvatarField form={form} change={change} />
    </StepFrame>
  );
}
