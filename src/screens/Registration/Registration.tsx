import { type ReactNode, useEffect } from 'react';
import { loadPhoneField } from '@/components/MemberForm/lazyFields';
import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { avatarStep } from './steps/avatarStep';
import { cityStep } from './steps/cityStep';
import { credentialsStep } from './steps/credentialsStep';
import { identityStep } from './steps/identityStep';
import { languageStep } from './steps/languageStep';
import { otherSocietiesStep } from './steps/otherSocietiesStep';
import { societyStep } from './steps/societyStep';
import { sponsorStep } from './steps/sponsorStep';
import { userNameStep } from './steps/userNameStep';
import { workplaceStep } from './steps/workplaceStep';
import type { Step } from './stepsOf';
import { useWizard, type Wizard } from './useWizard';

/** What each step shows. Functions, not components, so that their common frame stays mounted. */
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
  const wizard = useWizard(useParams(ROUTES.AUTH.REGISTRATION));
  useEffect(() => {
    loadPhoneField().catch(() => undefined);
  }, []);
  return steps[wizard.step](wizard);
}
