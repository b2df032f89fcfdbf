import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { Step } from '@/components/organisms/Auth/Registration/road';
import { AvatarStep } from '@/components/organisms/Auth/Registration/steps/AvatarStep';
import { CityStep } from '@/components/organisms/Auth/Registration/steps/CityStep';
import { CredentialsStep } from '@/components/organisms/Auth/Registration/steps/CredentialsStep';
import { IdentityStep } from '@/components/organisms/Auth/Registration/steps/IdentityStep';
import { LanguageStep } from '@/components/organisms/Auth/Registration/steps/LanguageStep';
import { OtherSocietiesStep } from '@/components/organisms/Auth/Registration/steps/OtherSocietiesStep';
import { SocietyStep } from '@/components/organisms/Auth/Registration/steps/SocietyStep';
import { SponsorStep } from '@/components/organisms/Auth/Registration/steps/SponsorStep';
import { UserNameStep } from '@/components/organisms/Auth/Registration/steps/UserNameStep';
import { WorkplaceStep } from '@/components/organisms/Auth/Registration/steps/WorkplaceStep';
import { useNewWizard, WizardContext } from '@/components/organisms/Auth/Registration/wizard';
import type { RegistrationParams } from './params';

const steps: Record<Step, ComponentType> = {
  language: LanguageStep,
  society: SocietyStep,
  other_society: OtherSocietiesStep,
  city: CityStep,
  workplace: WorkplaceStep,
  identity: IdentityStep,
  credentials: CredentialsStep,
  avatar: AvatarStep,
  pseudo: UserNameStep,
  sponsor: SponsorStep,
};

/** Creates an account, or completes one that the company has prepared, step by step. */
export default function Registration() {
  const { params } = useRoute();
  const wizard = useNewWizard(params as RegistrationParams);
  const CurrentStep = steps[wizard.step];
  return (
    <WizardContext value={wizard}>
      <CurrentStep />
    </WizardContext>
  );
}
