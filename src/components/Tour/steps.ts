import { ROUTES } from '@/constants/routes';
import type { TextKey } from '@/localization/texts/types';

const { HOME, LEARNING, BATTLES, RANKING, TOOLBOX, PROFILE } = ROUTES.APP;

export interface Step {
  title: TextKey;
  texts: TextKey[];
  /** Name of the step in usage reports; changing it starts a new series. */
  section: string;
}

const learning: Step = {
  title: 'onboarding_bubbles_learning_title',
  texts: ['onboarding_bubbles_learning_description', 'onboarding_bubbles_learning_description_2'],
  section: 'leçon',
};

/** The steps of the tour by route, in order. */
export const steps: Partial<Record<string, Step>> = {
  [HOME.HOME]: {
    title: 'onboarding_bubbles_home_title',
    texts: ['onboarding_bubbles_home_description'],
    section: 'accueil',
  },
  [LEARNING.LEARNINGV3COLLECTION]: learning,
  [LEARNING.LEARNINGV3PARENTS]: learning,
  [BATTLES.HOME]: {
    title: 'onboarding_bubbles_battles_title',
    texts: ['onboarding_bubbles_battles_description'],
    section: 'battles',
  },
  [RANKING.HOME]: {
    title: 'onboarding_bubbles_ranking_title',
    texts: ['onboarding_bubbles_ranking_description', 'onboarding_bubbles_ranking_description_2'],
    section: 'classement',
  },
  [TOOLBOX.HOME]: {
    title: 'onboarding_bubbles_toolbox_title',
    texts: ['onboarding_bubbles_toolbox_description'],
    section: 'boite à outils',
  },
  [PROFILE.HOME]: {
    title: 'onboarding_bubbles_profile_title',
    texts: ['onboarding_bubbles_profile_description', 'onboarding_bubbles_profile_description_2'],
    section: 'profil',
  },
};

/** The two learning screens share a step: count it once. */
export const stops: readonly (Step | undefined)[] = [...new Set(Object.values(steps))];
