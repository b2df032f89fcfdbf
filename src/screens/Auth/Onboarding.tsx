import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { storage } from '@/platform/storage';
import { AuthTemplate } from './frame/AuthTemplate';
import { OnboardingSlides, SLIDES, type Slide } from './OnboardingSlides';

/** Welcomes a new member, and tells in three slides what the app is for. */
export default function Onboarding() {
  const { t } = useTexts();
  const [isWelcomed, setIsWelcomed] = useState(false);
  const [slide, setSlide] = useState<Slide>(1);

  function finish() {
    storage.set('@firstLaunch', 'true').catch(() => undefined);
    go(ROUTES.AUTH.CODE);
  }

  if (!isWelcomed) {
    return (
      <AuthTemplate
        logoSize="large"
        titleConfig={{ label: t('onboarding_welcome_title'), size: 35 }}
        buttonConfig={{
          label: t('onboarding_welcome_button'),
          action: () => setIsWelcomed(true),
        }}
      />
    );
  }
  return (
    <AuthTemplate
      isOnboarding
      part={t(`onboarding_step_${slide}_title`)}
      form={<OnboardingSlides current={slide} onChange={setSlide} />}
      buttonConfig={
        slide === SLIDES.length && { label: t('onboarding_step_button'), action: finish }
      }
    />
  );
}
