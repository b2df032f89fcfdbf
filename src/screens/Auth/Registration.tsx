import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { loadPhoneField } from '@/components/organisms/Auth/Registration/LazyPhoneField';
import type { Step } from '@/components/organisms/Auth/Registration/road';
import { avatarStep } from '@/components/organisms/Auth/Registration/steps/avatarStep';
import { cityStep } from '@/components/organisms/Auth/Registration/steps/cityStep';
import { credentialsStep } from '@/components/organisms/Auth/Registration/steps/credentialsStep';
import { identityStep } from '@/components/organisms/Auth/Registration/steps/identityStep';
import { languageStep } from '@/components/organisms/Auth/Registration/steps/languageStep';
import { otherSocietiesStep } from '@/components/organisms/Auth/Registration/steps/otherSocietiesStep';
import { societyStep } from '@/components/organisms/Auth/Registration/steps/societyStep';
import { sponsorStep } from '@/components/organisms/Auth/Registration/steps/sponsorStep';
import { userNameStep } from '@/components/organisms/Auth/Registration/steps/userNameStep';
import { workplaceStep } from '@/components/organisms/Auth/Registration/steps/workplaceStep';
import { useWizard, type Wizard } from '@/components/organisms/Auth/Registration/useWizard';
import type { RegistrationParams } from './params';

/** What each step shows. No components: all share one frame, which stays while they change. */
const steps: Record<Step, (wizard: Wizard) => ReactNode> = {
  language: languageStep,
  society: societyStep,
  other_society: otherSocietiesStep,
  city: cityStep,
  workplace: workplaceStep,
  identity: identityStep,
  credentials: credentialsStep,
  avatar: avatarStep,
  pseudo: userNameStep,
  sponsor: sponsorStep,
};

/** Creates an account, or completes one that the company has prepared, step by step. */
export default function Registration() {
  const { params } = useRoute();
  const wizard = useWizard(params as RegistrationParams);
  useEffect(() => {
    loadPhoneField().catch(() => undefined);
  }, []);
  return steps[wizard.step](wizard);
}
